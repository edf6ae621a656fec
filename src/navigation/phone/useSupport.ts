/*
 * Carries the messenger's unread count into the store, reads it back from there, and returns it
 * with a label and a way to open the messenger.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { reportError } from '@/core/analytics';
import { noticeError } from '@/core/toast';
import { beforeValue, translate } from '@/i18n';
import { displayIntercomMessenger, handleCountUnreadMessage } from '@/platform/supportMessenger';
import { setUnreadMessageCount, unreadMessageCount } from './header/intercom';

/** The conversation with the support team: the way there, and how many answers wait in it. */
export function useSupport() {
  const dispatch = useDispatch();
  const count = useSelector(unreadMessageCount);
  // What the call returns becomes the effect's cleanup.
  useEffect(() => handleCountUnreadMessage(next => dispatch(setUnreadMessageCount(next))), [dispatch]);
  const open = () => {
    // A failure ends here with a report and a notice, so callers have nothing to catch.
    displayIntercomMessenger().catch(error => {
      reportError(error);
      noticeError(translate('support_not_reached'));
    });
  };
  const name = translate('support');
  // Put this way round, an undefined count is treated like zero: the label is the bare name.
  if (!(count > 0)) return { count: undefined, label: name, open };
  return { count, label: `${beforeValue(name)}${count}`, open };
}
