import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useLocationStateParams } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { selectPreparedOffer } from '../../offers/offer-price';
import { getDefaultOffer, ofCoin } from '../editing';
import { usePublishedCount } from '../usePublishedCount';
import { useWantedOffer } from '../useWantedOffer';
import { CreateAdsContainer } from './CreateAdsContainer';

/** Writes a new offer in three steps. */
export function NewAd() {
  const { mode, type } = useLocationStateParams();
  const published = usePublishedCount();
  // The phone opens the same screen again for another offer; on the website the form itself changes the address.
  return <Form key={isNativeApp ? `${mode} ${type} ${published}` : 'form'} />;
}

function Form() {
  const { coin, type, beginsAnew } = useWantedOffer();
  const prepared = useSelector(selectPreparedOffer);
  const [opened] = useState(() => {
    const isUnpublished = prepared?.coin_currency === coin && prepared.offer_type === type && !beginsAnew;
    // It was not published: nothing has to be written again.
    return isUnpublished ? prepared : { ...getDefaultOffer(), ...ofCoin(coin), offer_type: type, margin: '1' };
  });
  return <CreateAdsContainer opened={opened} />;
}
