/** The few texts that the device's own dialogs show. The app puts them in its language once its words are loaded. */
export const deviceWords = {
  ok: 'OK',
  cancel: 'Cancel',
  close: 'Close',
  copy: 'Copy',
  confirm: 'Confirm',
  support: 'Support',
};

export const setDeviceWords = (words: Partial<typeof deviceWords>) => {
  Object.assign(deviceWords, words);
};
