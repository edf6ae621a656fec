/** A phone's screen reader follows the language of the phone: no page has to be told. */
export const setPageLanguage = (_code: string) => {};
