import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { useExchangeRateByExchange } from '@/core/market';
import { selectAgreedLatestPolicy, useIsLoggedIn } from '@/core/session';
import { requestUpdateLocation, useRouteLocation } from '@/navigation';
import type { PreparedTrade } from '../../opening/records';
import { useMarketRatesOf } from '../market-rates';
import { OfferPriceCalculator } from '../offer-price';
import { prepareTrade } from '../prepared-trade/actions';
import type { OfferRecord } from '../records';
import { leastAmount } from './limits';
import { isFarFromMarket, ratioToMarket } from './marketPrice';
import { bothAmounts, formPrice, isAmountOutOfBound, type TypedAmount } from './tradeAmounts';

/**
 * How much somebody wants to trade with an offer, and what keeps them from it. Whichever way the form is drawn, this is
 * what it knows and does.
 */
export function useOpenTradeForm(offer: OfferRecord, wanted?: TypedAmount) {
  const dispatch = useDispatch();
  const location = useRouteLocation();
  const offerCalculator = new OfferPriceCalculator(offer, useExchangeRateByExchange(offer.reference_exchange));
  const price = formPrice(offer, offerCalculator);

  const [typed, setTyped] = useState(() => wanted ?? leastAmount(offer, price));
  const { amount, fiatAmount } = bothAmounts(typed, { offer, price });
  // What is wrong is said once somebody has left the field, or wants to go on.
  const [isChecked, setChecked] = useState(false);
  const isOutOfBound = isAmountOutOfBound(amount, offer);

  const rates = useMarketRatesOf(offer);
  const acceptablePercent = useServerEnv('escrow_acceptable_over_under_pricing_pertentage');
  const toMarket = ratioToMarket(offer.offer_type, offerCalculator.pricePerCoin, rates);
  const shouldShowWarning = isFarFromMarket(toMarket, acceptablePercent);
  const [showWarning, setShowWarning] = useState(false);

  // Strangers agree when they log in.
  const hasAgreed = useSelector(selectAgreedLatestPolicy);
  const mustAgree = useIsLoggedIn() && !hasAgreed;
  const [checkedAgreeTerms, setCheckedAgreeTerms] = useState(false);

  const openTrade = () => {
    setShowWarning(false);
    // Whoever comes back, from the login or because the trade could not be opened, finds what they typed.
    const query = { amount: typed.text, ...(typed.name === 'fiatAmount' && { currency: offer.currency }) };
    const search = new URLSearchParams(query).toString();
    dispatch(requestUpdateLocation({ ...location, payload: { ...location.payload, redirect: true }, query, search }));
    // A shop or an investment that sent somebody here is paid with the coin.
    const { investment_id, tradable_type, tradable_ref } = location.payload as Partial<PreparedTrade>;
    const purpose = { investment_id, tradable_type, tradable_ref };
    const amounts = { coin_amount: amount, fiat_amount: fiatAmount, price: offerCalculator.pricePerCoinBeforeFee };
    dispatch(prepareTrade({ trade: { ...amounts, ...purpose }, offer }));
  };

  return {
    offer,
    offerCalculator,
    amount,
    fiatAmount,
    lastAmountInputName: typed.name,
    onAmountChange: (text: string) => setTyped({ name: 'amount', text }),
    onFiatAmountChange: (text: string) => setTyped({ name: 'fiatAmount', text }),
    onLeaveAmount: () => setChecked(true),
    /** The amount is wrong, and it is time to say so. */
    hasAmountError: isChecked && isOutOfBound,
    isOutOfBound,

    toMarket,
    shouldShowWarning,
    acceptablePercent,
    showWarning,
    dismissWarning: () => setShowWarning(false),

    mustAgree,
    checkedAgreeTerms,
    setCheckedAgreeTerms,
    hasTermsError: isChecked && mustAgree && !checkedAgreeTerms,

    handleSubmit() {
      setChecked(true);
      if (isOutOfBound || (mustAgree && !checkedAgreeTerms)) return;
      if (shouldShowWarning) setShowWarning(true);
      else openTrade();
    },
    /** The taker has read the warning and wants to trade all the same. */
    openTrade,
  };
}

export type OpenTradeForm = ReturnType<typeof useOpenTradeForm>;
