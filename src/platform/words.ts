/** The few texts that the device's own dialogs show. The app puts them in its language once its words are loaded. */
export const deviceWords = {
  ok: 'OK',
  cancel: 'Cancel',
  close: 'Close',
  copy: 'Copy',
  confirm: 'Confirm',
  support: 'Support',
  /** Why a fingerprint or face did not confirm. */
  NOT_AVAILABLE: 'This device has no fingerprint or face recognition.',
  NOT_ENROLLED: 'Set up fingerprint or face recognition in the settings of your phone first.',
  CANCELLED: 'You cancelled the confirmation.',
  FAILED: 'You were not recognised. Please try again.',
};

export const setDeviceWords = (words: Partial<typeof deviceWords>) => {
  Object.assign(deviceWords, words);
};
