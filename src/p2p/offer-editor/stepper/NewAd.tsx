import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useUpdate } from '@/core/app-state';
import type { RootState } from '@/core/store';
import { useLocationStateParams } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { selectPreparedOffer } from '../../offers/offer-price';
import { offerPreparatorSlice } from '../../trading/offer-preparator';
import { getDefaultOffer, ofCoin } from '../editing';
import { useWantedOffer } from '../useWantedOffer';
import { CreateAds } from './CreateAds';

/** Writes a new offer in three steps. */
export function NewAd() {
  const { mode, type } = useLocationStateParams();
  const published = usePublishedCount();
  // The phone opens the same screen again for another offer; on the website the form itself changes the address.
  return <Form key={isNativeApp ? `${mode} ${type} ${published}` : 'form'} />;
}

/** How many offers were published while the page was open, beneath others: none of them is to be written again. */
function usePublishedCount() {
  const isWaiting = useSelector((state: RootState) => Boolean(offerPreparatorSlice.select(state).pendingOffer));
  const [count, setCount] = useState(0);
  useUpdate(() => {
    if (!isWaiting) setCount(before => before + 1);
  }, [isWaiting]);
  return count;
}

function Form() {
  const { coin, type, beginsAnew } = useWantedOffer();
  const prepared = useSelector(selectPreparedOffer);
  const [opened] = useState(() => {
    const isUnpublished = prepared?.coin_currency === coin && prepared.offer_type === type && !beginsAnew;
    // It was not published: nothing has to be written again.
    return isUnpublished ? prepared : { ...getDefaultOffer(), ...ofCoin(coin), offer_type: type, margin: '1' };
  });
  return <CreateAds opened={opened} />;
}
