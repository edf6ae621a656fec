/** Only the last four digits of a number stay readable: enough for its owner to know it. */
export const maskBankNumber = (text: string) => text.replace(/\d(?=\d{4})/g, '*');
