/*
 * Loads the offer a page shows, follows its live changes and deletes it, each started by an
 * action. What comes of a request goes back as an action that the details slice turns into state.
 * Live news takes the same way: the offer's part and, if there is one, the application's are put
 * as separate updates. Of the three sagas only the deletion also puts up a toast and moves to
 * another page.
 */
import { call, put, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, segment } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { stayedHere } from '@/core/location/stayedHere';
import { followForEachPage } from '@/core/market/followForEachPage';
import { selectUserId } from '@/core/session';
import { hearUntil, type SocketMessage } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { deleteOffer } from '../deleteOffer';
import { ownOffers } from '../ownOffers';
import type { MissionOffer, MissionOfferApplication } from '../records';
import {
  deleteMissionOffer,
  deleteMissionOfferError,
  deleteMissionOfferSuccess,
  loadMissionOffer,
  loadMissionOfferError,
  loadMissionOfferSuccess,
  subscribeMissionOfferApplicationStatusChange,
  unsubscribeMissionOfferApplicationStatusChange,
  updateApplication,
  updateMissionOffer,
} from './actions';

interface News {
  mission_offer: Partial<MissionOffer>;
  /** For the offer's owner. */
  application?: MissionOfferApplication;
}

export function* watchMissionOfferDetails() {
  yield* takeLatest(loadMissionOffer, endsRefresh(load));
  // While one deletion runs, further requests to delete are dropped, whereas a new load cancels
  // the one before it.
  yield* takeLeading(deleteMissionOffer, remove);
  yield* followForEachPage(
    subscribeMissionOfferApplicationStatusChange,
    unsubscribeMissionOfferApplicationStatusChange,
    follow,
  );
}

function* load({ payload: { id } }: ActionOf<typeof loadMissionOffer>) {
  try {
    const data = yield* call(get<MissionOffer>, `/api/v1/mission_offers/${segment(id)}`);
    yield* put(loadMissionOfferSuccess({ data }));
  } catch (thrown) {
    yield* put(loadMissionOfferError({ error: failureOf(thrown) }));
  }
}

function* follow({ payload: { id } }: ActionOf<typeof subscribeMissionOfferApplicationStatusChange>) {
  yield* hearUntil<News>(() => false, {
    channel: `${yield* select(selectUserId)}:mission_offer_${id}`,
    event: 'updated',
    *callback({ mission_offer, application }: SocketMessage<News>) {
      // The id comes last so that it wins over one in the news, and as a number because the slice
      // compares with ===: '7' from the address has to meet a stored 7.
      yield* put(updateMissionOffer({ ...mission_offer, id: Number(id) }));
      if (application) yield* put(updateApplication(application));
    },
  });
}

function* remove({ payload: { id } }: ActionOf<typeof deleteMissionOffer>) {
  const isStillHere = stayedHere();
  try {
    yield* deleteOffer(id);
    noticeSuccess(translate('delete_mission_offer_successfully'));
    // Leaving comes before the success action, because that one empties the slice and the page
    // would be left without its offer.
    if (isStillHere()) yield* put(stateGo(ownOffers));
    yield* put(deleteMissionOfferSuccess({ id }));
  } catch (thrown) {
    const error = failureOf(thrown);
    yield* put(deleteMissionOfferError({ error }));
    noticeError(error.message);
  }
}
