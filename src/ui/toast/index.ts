/** Short notices that answer an action and leave by themselves. */
export type NoticeKind = 'success' | 'warning' | 'danger';

export interface NoticeOptions {
  /** How long it stays, in ms. */
  autoClose?: number;
}

type Host = (kind: NoticeKind, message: string, options: NoticeOptions) => void;
let host: Host | undefined;

/** The one place on the screen where notices appear. */
export const setNoticeHost = (next: Host | undefined) => {
  host = next;
};

export const noticeSuccess = (message: string, options: NoticeOptions = {}) => host?.('success', message, options);
export const noticeWarning = (message: string, options: NoticeOptions = {}) => host?.('warning', message, options);
export const noticeError = (message: string, options: NoticeOptions = {}) => host?.('danger', message, options);
