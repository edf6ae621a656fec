/** The notices of the page, as the two faces show them. */
export { FlashContainer } from './FlashContainer';
export { FlashMessageView } from './FlashMessageView';
