/** Where people write in a chat. Each chat gives its own way of sending. */
export { ChatFooter } from './ChatFooter';
export { DraftNotice } from './DraftNotice';
export { useDraft } from './useDraft';
export type { FooterOptions } from './useFooter';
