import { translate } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';

/** How to get through the check at the first try. It looks at the face alone: nobody has to fetch their ID for it. */
export const GuideBox = () => (
  <Box size="lg" backgroundColor="violet40">
    {([2, 3] as const).map(line => (
      <VText key={line} type="l2">{`- ${translate(`verify_level_2_documents_guide_${line}`)}`}</VText>
    ))}
  </Box>
);
