/** Whether this device can film: a phone can. */
export const hasVideoInput = async (): Promise<boolean> => true;
