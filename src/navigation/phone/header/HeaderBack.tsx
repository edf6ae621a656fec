import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { takeOwnWayBack } from '../../location/ownWayBack';
import { onPressBack } from '../onPressBack';
import { NavBarButton } from './NavBarButton';

/** One step back where the page has several, and then one screen: at last to where the feature was opened. */
const goBack = () => void (takeOwnWayBack() || onPressBack());

export const HeaderBack = ({ tintColor = COLORS.white }: { tintColor?: string }) => (
  <NavBarButton
    icon="nav-icon-back"
    color={tintColor}
    label={translate('back')}
    testID="nav-bar-back"
    onPress={goBack}
  />
);
