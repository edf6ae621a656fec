/** Notices of the operator, such as a network that is being mended, at the places of the app where they matter. */
export { getNoticeMessages, hasNoticeMessages, type NoticeMessage, useHasNoticeMessages } from './getNoticeMessages';
export { NoticeMessageItem } from './NoticeMessageItem';
export { NoticeMessages } from './NoticeMessages';
export { NoticeMessagesList } from './NoticeMessagesList';
