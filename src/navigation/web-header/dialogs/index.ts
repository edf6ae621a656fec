/** The dialogs in which one chooses a language and a market. */
export { LocaleDialogs } from './LocaleDialogs';
