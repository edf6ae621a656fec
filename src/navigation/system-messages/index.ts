/** What the operator tells everybody: a badge in the header, and the messages behind it. */
export { getNoticeMessagesPopupLastClosedAt, setNoticeMessagesPopupLastClosedAt } from './lastClosed';
export { SystemMessages as default } from './SystemMessages';
export { SystemMessagesDialog } from './SystemMessagesDialog';
