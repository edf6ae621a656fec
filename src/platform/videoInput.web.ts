import { isTestEnv } from './build';

/** Whether this device can film. The browsers of tests have no camera, and say they have one unless the test looks itself. */
export async function hasVideoInput(): Promise<boolean> {
  if (isTestEnv && !('testingNoVideoInputDevice' in window && window.testingNoVideoInputDevice)) return true;
  try {
    const devices = await navigator.mediaDevices.enumerateDevices();
    return devices.some(({ kind }) => kind === 'videoinput');
  } catch {
    return false; // also without a secure address, where browsers show no devices
  }
}
