import Constants from 'expo-constants';
import { setStyle } from 'expo-navigation-bar';
import { setBackgroundColorAsync } from 'expo-system-ui';
import { Platform } from 'react-native';

/** The height of the phone's status bar, over which the app draws its own colour. */
export const statusBarHeight = Constants.statusBarHeight;

/** Colours the bar with Android's own buttons; they are dark on a light colour. */
export async function changeAndroidNavBarColor(colour: string, isLight: boolean): Promise<void> {
  if (Platform.OS !== 'android') return;
  setStyle(isLight ? 'dark' : 'light');
  await setBackgroundColorAsync(colour); // the bar is clear: this is what shines through
}
