import { getState } from '@/core/store';
import { selectLocation } from './selectors';

const place = () => selectLocation(getState()).pathname;

/** Asked after an answer that may come late: nobody is pulled off a page that they opened meanwhile. */
export function stayedHere() {
  const before = place();
  return () => place() === before;
}
