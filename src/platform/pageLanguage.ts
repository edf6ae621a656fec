/** A phone's screen reader follows the language of the phone: no page has to be told. `turnScreens` looks after the rest. */
export const setPageLanguage = (_code: string) => {};
export const preparePage = async (_code: string) => {};
