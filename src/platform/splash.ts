import * as SplashScreen from 'expo-splash-screen';

// It stays until the app has something to show; too late a call is no fault.
SplashScreen.preventAutoHideAsync().catch(() => {});

/** Only the website's pages come with figures. */
export const areFiguresDrawn = () => false;

export const hideSplashScreen = async (): Promise<void> => {
  await SplashScreen.hideAsync();
};
