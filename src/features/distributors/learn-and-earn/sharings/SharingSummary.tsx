/*
 * Writes the label and the number as one text; a count of zero is shown as 0.
 */
import { beforeValue, translate } from '@/i18n';
import { Box } from '@/ui/classic/Box';
import { VText } from '@/ui/kit/VText';

export const SharingSummary = ({ sharingsCount }: { sharingsCount: number }) => (
  <Box testID="sharing-summary" size="sm" variant="gray-lighter" noBorder>
    <VText bold transform="uppercase">
      {`${beforeValue(translate('stories_of_enlightenment'))}${sharingsCount}`}
    </VText>
  </Box>
);
