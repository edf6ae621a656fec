/** Where people write in a chat. Each chat gives its own way of sending. */
export { LiveChatFooterView } from './LiveChatFooterView';
export { LiveChatFooterContext, useFooter } from './useFooter';
