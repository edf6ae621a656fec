import { call, put } from 'typed-redux-saga';
import { crashReports } from '@/platform/crashReports';
import { type FromPage, sendMessageToWebViewAction } from './actions';

/** As the page reads it: "1" is yes, nothing is no. */
const textOf = (result: string | boolean) => (typeof result === 'string' ? result : result ? '1' : '');

/** Answers a call of the page. */
export const reply = ({ actionWithId }: FromPage, result: string | boolean) =>
  put(sendMessageToWebViewAction(`${actionWithId}:${textOf(result)}`));

/** Tells the page yes or no, without a call. */
export const tell = (name: 'TOUCH_ID_AVAILABILITY' | 'TOUCH_ID_CONFIRMED_WITHOUT_TOKEN', is: boolean) =>
  put(sendMessageToWebViewAction(`${name}:${textOf(is)}`));

/** Answers with what the work gives. A fault is reported, and means no. */
export function* replyWith(message: FromPage, work: () => Promise<boolean>) {
  let isDone = false;
  try {
    isDone = yield* call(work);
  } catch (error) {
    crashReports.exception(error);
  }
  yield* reply(message, isDone);
}
