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
let locale = () => 'en';

/** The dialogs of the device speak the language of the app, which hands in its look-up and how it writes dates. */
export const setDeviceLanguage = (next: typeof lookUp, ofDates: typeof locale) => {
  lookUp = next;
  locale = ofDates;
};

export const word = (key: DeviceWord): string => lookUp(key);
export const localeOfDates = () => locale();
