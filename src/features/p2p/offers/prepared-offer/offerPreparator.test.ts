/*
 * Plays a session that ends while an offer is being published, in a real store with only the
 * current user and the prepared offer.
 */
import { setAfterLoginState, setCurrentUser } from '@/core/session/actions';
import { currentUserSlice } from '@/core/session/slice';
import { assignStore, createAppStore, reinitializeReducers } from '@/core/store';
import type { OfferFormValues } from '../../offer-editor/records';
import { selectPreparedOffer } from '../offer-price';
import { offerPreparatorFeature } from '.';
import { prepareOffer } from './actions';

const offer = { offer_type: 'sell', payment_details: { bank_account_number: '0071001234567' } } as OfferFormValues;

test('an offer whose owner was signed out while it was published waits for them, and for nobody else', () => {
  const { appStore } = createAppStore({
    features: [{ slices: [currentUserSlice] }, offerPreparatorFeature],
    // Throws whatever the store reports, so that it isn't silently passed over.
    report: bug => {
      throw bug;
    },
  });
  assignStore(appStore);
  const prepared = () => selectPreparedOffer(appStore.getState());
  appStore.dispatch(setCurrentUser({ id: 1, username: 'linh' }));
  appStore.dispatch(prepareOffer(offer));
  expect(prepared()).toEqual(offer);

  // Empties the slice as a logout does. From here on only the routine still remembers the offer.
  appStore.dispatch(reinitializeReducers());
  // `leftBy` 1 matches the owner's id, so the routine puts the offer back, yet it reads as null
  // until user 1 signs in; user 6 doesn't get it.
  appStore.dispatch(setAfterLoginState({ type: 'root.offerCreateProceed', payload: {}, leftBy: 1 }));
  expect(prepared()).toBeNull();
  appStore.dispatch(setCurrentUser({ id: 6, username: 'hoa' }));
  expect(prepared()).toBeNull();
  appStore.dispatch(setCurrentUser({ id: 1, username: 'linh' }));
  expect(prepared()).toEqual(offer);
});
