import { translate } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';

/** How to get through the check at the first try. */
export const GuideBox = () => (
  <Box size="lg" backgroundColor="violet40">
    {([1, 2, 3] as const).map(line => (
      <VText key={line} type="l2">{`- ${translate(`verify_level_2_documents_guide_${line}`)}`}</VText>
    ))}
  </Box>
);
