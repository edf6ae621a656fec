/** Notices on the page: they stay until somebody closes them, or until the reader has moved on. */
export { cacheFlashMessage } from './cache';
export { processFlash } from './processFlash';
export type { FlashMessage } from './records';
export { flashMessagesSlice, selectFlashMessages } from './slice';
export { useFlashMessage } from './useFlashMessage';
