import { shallowEqual, useSelector } from 'react-redux';
import { selectValidMessages } from '@/core/flash/slice';
import { isNativeApp } from '@/platform/target';
import { isTold } from '@/ui/base/isTold';
import { later } from '@/ui/shared/later';
import { FlashList } from './FlashList';

const FlashDialog = later(async () => (await import('./FlashDialog')).FlashDialog, null);

/** The notices of the page: the website shows all of them, the phone app one after the other. */
export function FlashMessageView() {
  const all = useSelector(selectValidMessages, shallowEqual);
  const messages = all.filter(({ message }) => !isTold(message));
  const [first] = messages;
  if (!first) return null;
  return isNativeApp ? <FlashDialog key={first.id} {...first} /> : <FlashList messages={messages} />;
}
