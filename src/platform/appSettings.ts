import { Linking } from 'react-native';

/** Opens the page on which the phone's owner decides what this app may do. */
export const openAppSettings: (() => void) | undefined = () => void Linking.openSettings();
