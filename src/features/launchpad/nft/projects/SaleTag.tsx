import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';

/** Which round of a sale it is. */
export const SaleTag = ({ text }: { text: string }) => (
  <Box backgroundColor="green500" paddingHorizontal="2x" paddingVertical="1x">
    <VText size={14} bold color="white">
      {text}
    </VText>
  </Box>
);
