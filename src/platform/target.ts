import { Platform } from 'react-native';

/**
 * Which face of the exchange is running. Asked here and never of the toolkit: in a browser both the website and the
 * phone app are "web" to it.
 */
export const isNativeApp: boolean = true;
export const isWeb: boolean = !isNativeApp;

/** The system of the device that the phone app runs on; the website has none. */
export const platformName: 'android' | 'ios' | 'web' = Platform.OS === 'ios' ? 'ios' : 'android';
export const isAndroid = platformName === 'android';
export const isIos = platformName === 'ios';
