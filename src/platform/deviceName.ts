import { applicationName, deviceModel } from './device';
import { platformName } from './target';

/** What the user will know this device by in a list: program, system and model. */
export const deviceName = () => ({ browser: applicationName, os: platformName, device: deviceModel });
