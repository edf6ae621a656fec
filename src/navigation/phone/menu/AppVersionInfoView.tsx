/*
 * Draws the app's version with the label of the update, if there is one, and counts the presses on
 * it. The third press opens the device information screen in the menu's navigator.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { NavigationActions } from '@/core/app-state/actions';
import { settings } from '@/platform/settings';
import { PlainText } from '@/ui/classic/PlainText';
import { NavigatorName, ScreenName } from '../names';
import { useCodePushMetaData } from '../useCodePushMetaData';

const PRESSES = 3;

/** The version of the app. Whoever is asked by support to press it three times sees what the device says of itself. */
export function AppVersionInfoView() {
  const dispatch = useDispatch();
  const update = useCodePushMetaData();
  // A ref rather than state: the count is never drawn, so a press needs no new render.
  const presses = useRef(0);
  const press = () => {
    presses.current += 1;
    if (presses.current < PRESSES) return;
    // Back to zero before leaving, so that the next visit takes three presses again: 1 and 2
    // return early, 3 navigates.
    presses.current = 0;
    dispatch(NavigationActions.navigate(NavigatorName.MENU_NAVIGATOR, { screen: ScreenName.DEVICE_INFO_SCREEN }));
  };
  return (
    <Pressable testID="app-version" onPress={press} style={styles.line}>
      <PlainText size={14} align="center" color="text500">
        {`${settings.APP_VERSION} ${update?.label ?? ''}`}
      </PlainText>
    </Pressable>
  );
}

const styles = StyleSheet.create({ line: { minHeight: 44, justifyContent: 'center' } });
