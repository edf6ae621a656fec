import { getServerEnvFromStore, useServerEnv } from '@/core/env';
import type { OperatorNotice } from '@/core/env/records';

type Place = OperatorNotice['place'];

export interface NoticeMessage extends OperatorNotice {
  /** Its place among those that are shown together. */
  index: number;
}

/** Those that belong to one of the places and, where a page is about a coin, speak of this coin or of all. */
export const noticesAt = (notices: OperatorNotice[] | undefined, places: Place[], coin?: string) =>
  notices
    ?.filter(
      ({ place, coin_currency }) => places.includes(place) && (!coin || !coin_currency || coin_currency === coin),
    )
    .map((notice, index): NoticeMessage => ({ ...notice, index }));

/** What the operator has to say at these places of the app; nothing at all where there is no such list. */
export const getNoticeMessages = (places: Place[], coin?: string) =>
  noticesAt(getServerEnvFromStore('notice_msgs'), places, coin);

export const hasNoticeMessages = (places: Place[], coin?: string) => (getNoticeMessages(places, coin) ?? []).length > 0;

/** The same for what is drawn: a notice may come, or go, while the page is open. */
export function useHasNoticeMessages(places: Place[], coin?: string) {
  useServerEnv('notice_msgs');
  return hasNoticeMessages(places, coin);
}
