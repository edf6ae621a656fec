import { put } from 'typed-redux-saga';
import { cacheFlashMessage } from '@/core/flash';
import { stateGo } from '@/core/location/actions';
import { loadOffer } from '../../offers/offer-details/actions';
import { reloadMarket } from '../../offers/offers-list/actions';
import type { SavedOffer } from '../records';
import { savedMessage } from './savedMessage';

export const toConfirmation = ({ id }: SavedOffer) =>
  stateGo({ type: 'root.actionConfirmationConfirm', payload: { id, redirect: true } });

// Both say `redirect`: nobody goes back to a page that has done its work.
/** Opens the page of an offer that was saved or published, which says so. */
export function* showOffer(what: 'created' | 'updated', saved: SavedOffer, coin?: string) {
  cacheFlashMessage({ type: 'success', text: savedMessage(what, saved) });
  const { id, canonical_name: canonical } = saved;
  // At another coin's address the offer would open twice, and the second time without what it says.
  yield* put(stateGo({ type: 'root.offerDetails', payload: { mode: coin, id, canonical, redirect: true } }));
  // The phone still shows the offer, and the market, as they were.
  yield* put(loadOffer({ id }));
  yield* put(reloadMarket());
}
