/** Where people write in a chat. Each chat gives its own way of sending. */
export { DraftNotice } from './DraftNotice';
export { LiveChatFooterView } from './LiveChatFooterView';
export { useDraft } from './useDraft';
export { type FooterOptions, LiveChatFooterContext, useFooter } from './useFooter';
