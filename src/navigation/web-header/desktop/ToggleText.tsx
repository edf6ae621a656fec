import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { useEntrySize } from './useEntrySize';

/** What a dropdown of the bar reads. */
export const ToggleText = ({ children }: { children: string }) => (
  <>
    <VText size={useEntrySize()} color="lightPurple800" numberOfLines={1}>
      {children}
    </VText>
    <Icon name="down-dir" size={14} color="lightPurple800" />
  </>
);
