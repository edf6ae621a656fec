/** Words: every shown text is looked up here by its key, in the language in use. */
export { translate, translateRich } from './translate';
