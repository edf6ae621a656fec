import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { COLORS } from '@/ui/kit/config/colors';
import { onPressBack } from '../onPressBack';
import { NavBarButton } from './NavBarButton';

/** Closes the question whether another app may use the account. */
export const AppAuthorizeHeader = withComponentMemo(
  () => (
    <NavBarButton
      icon="close"
      color={COLORS.white}
      label={translate('close')}
      testID="nav-bar-close"
      onPress={onPressBack}
    />
  ),
  'AppAuthorizeHeader',
);
