/*
 * Draws the header's arrow, which goes to a given route rather than to whatever screen came
 * before.
 */
import { useStateGo } from '@/core/location';
import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n';
import { NavBarButton } from '@/navigation/phone/header/NavBarButton';
import { COLORS } from '@/ui/kit/config/colors';

/**
 * Also used when `SearchFrame` gets no `back`: an undefined `to` takes the default.
 */
const home: RouteAction = { type: 'root.landing', payload: { mode: 'home' } };

/** Leaves the search, from where the phone's other headers have their arrow. */
export function BackBtn({ to = home }: { to?: RouteAction }) {
  const stateGo = useStateGo();
  return (
    <NavBarButton
      testID="global-search-back"
      icon="nav-icon-back"
      color={COLORS.white}
      label={translate('back')}
      onPress={() => stateGo(to)}
    />
  );
}
