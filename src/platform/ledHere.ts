/** Whether a page of our own led to the one that the app was opened with. A phone app is opened by no page. */
export const isLedHereByUs = (): boolean => false;
