/*
 * Holds what was typed as state and derives the rest from it: the offer, its price, its faults and
 * the steps that are right. A change goes through updateKey into the values, offerOf makes a new
 * offer of them, and the price and checks follow from that offer. The steps read all of it from
 * one context.
 */
import { type ReactNode, useMemo } from 'react';
import { useContextState } from '@/core/hooks';
import { useExchangeRateByExchange } from '@/core/market';
import { OfferPriceCalculator } from '../../../offers/offer-price';
import type { OfferFormValues } from '../../records';
import { CreateEditOfferContext } from './CreateEditOfferContext';
import { offerOf, valuesOf } from './composeOffer';
import type { CreateAdsValues } from './records';
import { touchedIn } from './steps';
import { useOfferChanges } from './useOfferChanges';
import { useStepMovement } from './useStepMovement';
import { useStepperErrors } from './useStepperErrors';

interface ProviderProps {
  /** What the form begins with. It has an id when it is one that others see already. */
  opened: OfferFormValues;
  children: ReactNode;
}

/** Keeps the offer while its owner goes through the steps. */
export function CreateEditOfferContextProvider({ opened, children }: ProviderProps) {
  // An offer with an id begins with the fields of all three steps touched, so its faults show at
  // once. A new one begins with none, and its faults show as its owner tries to go on.
  const { values, updateKey } = useContextState<CreateAdsValues>({
    ...valuesOf(opened),
    touched: opened.id ? touchedIn([1, 2, 3]) : {},
  });
  // The checks are memoized on this object. Made anew at each render, it would run them each time,
  // even when nothing was typed.
  const offer = useMemo(() => offerOf(values, opened), [values, opened]);
  const { reference_exchange: referenceExchange, country_code: countryCode = '' } = offer;
  const rate = useExchangeRateByExchange(referenceExchange ?? '');
  const offerPriceCalculator = new OfferPriceCalculator(offer, rate);
  const checked = useStepperErrors(offer);
  const movement = useStepMovement({
    ...checked,
    // Merged with the earlier fields, so that those already touched keep showing their faults.
    touch: fields => updateKey('touched', { ...values.touched, ...fields }),
  });
  return (
    <CreateEditOfferContext.Provider
      value={{
        ...values,
        ...checked,
        ...movement,
        ...useOfferChanges({ values, updateKey, priceNow: offerPriceCalculator.pricePerCoinBeforeFee }),
        updateKey,
        mode: opened.id ? 'edit' : 'create',
        offerId: opened.id,
        offer,
        countryCode,
        referenceExchange,
        offerPriceCalculator,
      }}
    >
      {children}
    </CreateEditOfferContext.Provider>
  );
}
