import { Platform } from 'react-native';
import { isHuaweiDevice, type ReviewStore } from './build';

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

/** Whether this is the website inside the older phone app. */
export const isWebviewApp: boolean = false;
/** Inside one of the phone apps, so that nobody there is told to install one. */
export const isMobileApp: boolean = isNativeApp || isWebviewApp;

/** An iPhone or iPad, also when it shows the website. */
export const anyIOS = (): boolean => isIos;

/** Where the people of this device review apps. */
export const getReviewStore = (): ReviewStore => (isIos ? 'app_store' : isHuaweiDevice ? 'app_gallery' : 'play_store');

export { isEnterprise, isHuaweiDevice, isProdEnv, isTestEnv, isTestPerfEnv } from './build';
