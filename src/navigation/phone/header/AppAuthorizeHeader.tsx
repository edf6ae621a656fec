import { translate } from '@/i18n';
import { SvgIcon } from '@/ui/base/SvgIcon';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Box } from '@/ui/kit/Box';
import { COLORS } from '@/ui/kit/config/colors';
import { onPressBack } from '../onPressBack';

/** Closes the question whether another app may read the account. */
export const AppAuthorizeHeader = withComponentMemo(
  () => (
    <Box onPress={onPressBack} accessibilityLabel={translate('close')} testID="nav-bar-close">
      <SvgIcon name="close" width={16} height={16} color={COLORS.white} />
    </Box>
  ),
  'AppAuthorizeHeader',
);
