/*
 * Shows a number of points, formatted and centred, in white on a violet box. The caller provides
 * the number.
 */
import { formatNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';

export const PointsCard = ({ points }: { points: number }) => (
  <Box testID="points-card" backgroundColor="violet1000" padding="6x">
    <VText type="h4" align="center" color="white">
      {translate('credit_user_have_points', { points: formatNumber(points) })}
    </VText>
  </Box>
);
