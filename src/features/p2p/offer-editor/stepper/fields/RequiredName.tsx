import { VText } from '@/ui/kit/VText';

/** The label of a field that cannot stay empty. */
export const RequiredName = ({ children }: { children: string }) => (
  <VText bold>
    {children}
    <VText bold color="red500">
      {' *'}
    </VText>
  </VText>
);
