import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n';
import { RouteLink } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { Box } from '@/ui/components/Box';
import { IconWithText } from '@/ui/components/IconWithText';

/** The website's way back; a phone has its own above the page. */
export const BackBand = ({ to }: { to: RouteAction }) =>
  isNativeApp ? null : (
    <Box variant="gray-lightest" noBorder>
      <RouteLink isTarget testID="back-button" variant="base" to={to}>
        <IconWithText icon="back">{translate('back')}</IconWithText>
      </RouteLink>
    </Box>
  );
