/*
 * Shows the partner network page in the common screen frame under a light status bar, without
 * going through PageScreen.
 */
import { StatusBar } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import FiatPartnerNetworkView from '../../pages/FiatPartnerNetworkView';
import { useRouteLocationFocused } from '../hooks';
import { PagePlace } from './PagePlace';
import type { RouteProps } from './records';
import { ScreenContainer } from './ScreenContainer';

/** The people who pay fiat money in and out. */
export function FiatPartnerNetworkScreen({ route }: RouteProps) {
  // Params can be absent. Without a location, PagePlace leaves the app's current location as it
  // is.
  const { location, locationType, testID } = route.params ?? {};
  // Called here because this screen does not pass through RouterScreen, which does it for general
  // pages.
  useRouteLocationFocused(locationType);
  return (
    <ScreenContainer testID={testID} location={location} needScrollView={false}>
      <StatusBar animated barStyle="light-content" backgroundColor={COLORS.violet1000} />
      <PagePlace location={location}>
        <FiatPartnerNetworkView />
      </PagePlace>
    </ScreenContainer>
  );
}
