import { ColorPalette } from '@/core/app-state';
import { translate } from '@/i18n';
import { NavBarButton } from '../header/NavBarButton';
import { onPressBack } from '../onPressBack';

/** One screen back; from the first screen of a feature to where it was opened. */
export const HeaderBack = ({ tintColor = ColorPalette.WHITE }: { tintColor?: string }) => (
  <NavBarButton
    icon="nav-icon-back"
    color={tintColor}
    label={translate('back')}
    testID="nav-bar-back"
    onPress={onPressBack}
  />
);
