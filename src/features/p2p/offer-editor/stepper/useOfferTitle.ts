import { useContext, useEffect } from 'react';
import { toUpperCase } from '@/core/amounts';
import { setTranslated } from '@/core/env';
import { translate } from '@/i18n';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { useCreateEditOffer } from './form';

/** Says above all steps what a new offer is about. One that is changed says in its first step what it is. */
export function useOfferTitle() {
  const isInFront = useContext(FocusedContext);
  const { mode, offerType, assetValue } = useCreateEditOffer();
  const title = translate(offerType === 'sell' ? 'offer_title_sell' : 'offer_title_buy', {
    coin: toUpperCase(assetValue),
  });
  useEffect(() => {
    if (isInFront && mode === 'create') setTranslated(title);
  }, [isInFront, mode, title]);
}
