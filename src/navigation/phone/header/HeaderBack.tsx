import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { onPressBack } from '../onPressBack';
import { NavBarButton } from './NavBarButton';

interface Props {
  tintColor?: string;
  /** Else one screen back; from the first screen of a feature to where it was opened. */
  onPress?: () => void;
}

export const HeaderBack = ({ tintColor = COLORS.white, onPress = onPressBack }: Props) => (
  <NavBarButton
    icon="nav-icon-back"
    color={tintColor}
    label={translate('back')}
    testID="nav-bar-back"
    onPress={onPress}
  />
);
