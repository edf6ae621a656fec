type DeviceWord =
  | 'ok'
  | 'cancel'
  | 'close'
  | 'copy'
  | 'confirm'
  | 'support'
  | 'sign_in_with_account'
  | 'choose_date'
  | 'biometrics_not_available'
  | 'biometrics_not_enrolled'
  | 'biometrics_cancelled'
  | 'biometrics_failed';

let lookUp = (key: string) => key;

/** The dialogs of the device speak the language of the app, which hands its look-up in here. */
export const setDeviceLanguage = (next: typeof lookUp) => {
  lookUp = next;
};

export const word = (key: DeviceWord): string => lookUp(key);
