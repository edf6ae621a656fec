import { appAsyncStorage } from '@/platform/storage';

const KEY = 'noticeMessagesPopupLastClosedAt';

/** When the operator's messages were last closed, as a text such as "Mon Mar 01 2027 09:00:00 GMT+0700". */
export const getNoticeMessagesPopupLastClosedAt = async () => (await appAsyncStorage.getItem(KEY)) ?? undefined;
export const setNoticeMessagesPopupLastClosedAt = () => appAsyncStorage.setItem(KEY, String(new Date()));
