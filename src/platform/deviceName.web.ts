import { clientNames } from './clientNames';

/** What the user will know this device by in a list. A browser doesn't tell its model. */
export const deviceName = () => ({ ...clientNames(navigator.userAgent), device: '' });
