/*
 * Shows the address from the route's params in the in-app browser, within the usual screen
 * container, and tells everything below whether this screen is in front. Without an address the
 * container stays empty.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { addDomainIfEligible } from '@/ui/base/pictureAddress';
import { FocusedContext } from '../../location/FocusedContext';
import { useRouteLocationFocused } from '../hooks';
import { ScreenName } from '../names';
import type { RouteProps } from '../screens/records';
import { ScreenContainer } from '../screens/ScreenContainer';
import { InAppBrowser } from './InAppBrowser';

interface Params {
  url?: string;
  testID?: string;
  locationType?: string;
}

/** The screen of pages outside the app. */
export const BrowserScreen = memo(({ route }: RouteProps) => {
  // A route may come without params, hence the empty object. The cast checks nothing at run time.
  const { url, testID = ScreenName.IN_APP_BROWSER, locationType } = (route.params ?? {}) as Params;
  useRouteLocationFocused(locationType);
  // useIsFocused stands outside the condition on the address: a hook must run at every render,
  // also when there is no page to show.
  return (
    <ScreenContainer
      style={styles.fill}
      testID={testID}
      needScrollView={false}
      hasFloatIntercomButton={false}
      locationType={locationType}
    >
      <FocusedContext value={useIsFocused()}>{url && <InAppBrowser url={addDomainIfEligible(url)} />}</FocusedContext>
    </ScreenContainer>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
