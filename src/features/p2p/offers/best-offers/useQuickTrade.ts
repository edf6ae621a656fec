/*
 * Turns a typed amount and the payment settings into a search for offers. Input first waits out
 * the pause in typing; then a positive amount goes out as findTargetOffers, for the saga to
 * answer, and anything else as clearOffers. The instant trade switch changes the payment methods
 * along with itself, so that both tell the same story. The amount field builds on the object
 * returned here.
 */
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { isFiatCurrency, parseFloatAmount } from '@/core/amounts';
import { useDebounce } from '@/core/hooks';
import type { RootState } from '@/core/store';
import { useGeneration } from '../offer-row/generation';
import { DEFAULT_ALL_PAYMENT_METHODS } from '../offers-list/slice';
import type { OfferType } from '../records';
import { clearOffers, findTargetOffers, setChangeCoinInputAfterFailed, setP2pInstantTradeToggleValue } from './actions';
import { p2pSelectionStorage } from './selectionStorage';
import { selectQuickTrade } from './slice';
import { useInstantTrade, usePaymentSettings } from './usePaymentSettings';

/** Long enough that nobody is asked about half an amount. */
const PAUSE_IN_TYPING = 400;

/**
 * The filters travel with the amount, so a delayed search uses those its caller passed along.
 */
interface Input {
  amount: string;
  amountCurrency: string;
  filteringCountryCode: string;
  filteringPaymentMethods: string[];
  filterGiftCardTypes: string[];
  filterOffline?: boolean;
}

/** Trading an amount with whoever offers most for it. `type` is the reader's side, `mode` the coin. */
export function useQuickTrade({ type, mode }: { type: OfferType; mode: string }) {
  const dispatch = useDispatch();
  const settings = usePaymentSettings();
  const { selectedFiatCountryCode, selectedPaymentMethods, giftCardTypes, fiatCurrency } = settings;
  const { isInstantTrade: isOn, setIsInstantTrade } = useInstantTrade();
  // It is a filter like others: whoever then chooses every way to pay has left it.
  const isInstantTrade = isOn && selectedPaymentMethods.includes('fiat_wallet');
  const quickTradeFailed = useSelector((state: RootState) => selectQuickTrade(state).failed);

  // Switching on leaves 'fiat_wallet' as the only payment method. Switching off sets the default
  // for all methods and does not bring back an earlier selection.
  const onInstantTradeToggleChange = (toggleValue: boolean) => {
    setIsInstantTrade(toggleValue);
    settings.setSelectedPaymentMethods([toggleValue ? 'fiat_wallet' : DEFAULT_ALL_PAYMENT_METHODS]);
    dispatch(setP2pInstantTradeToggleValue({ toggleValue }));
  };

  const debouncedInput = useDebounce((input: Input) => {
    // Negated on purpose: NaN compares as false with everything, so text that is no number clears
    // the offers as 0 does.
    if (!(parseFloatAmount(input.amount) > 0)) return dispatch(clearOffers());
    // Whoever buys needs offers that sell. For type 'buy', mode 'btc' and 50 in a fiat currency,
    // this asks for 'sell' offers of btc worth 50 of that money; typed in btc, the currency stays
    // undefined and 50 counts coins.
    dispatch(
      findTargetOffers({
        offerType: type === 'buy' ? 'sell' : 'buy',
        coinCurrency: mode,
        amount: input.amount,
        currency: isFiatCurrency(input.amountCurrency) ? input.amountCurrency : undefined,
        countryCode: input.filteringCountryCode,
        paymentMethods: input.filteringPaymentMethods,
        giftCardTypes: input.filterGiftCardTypes,
        offline: input.filterOffline,
      }),
    );
  }, PAUSE_IN_TYPING);

  return {
    isUserP2PV2Enabled: useGeneration() !== 'classic',
    type,
    mode,
    fiatCurrency,
    selectedFiatCountryCode,
    selectedPaymentMethods,
    giftCardTypes,
    isInstantTrade,
    onInstantTradeToggleChange,
    // Flips the narrowed value: if the switch is on but the payment methods lack 'fiat_wallet',
    // this turns instant trade on.
    doToggle: () => onInstantTradeToggleChange(!isInstantTrade),
    debouncedInput,
    quickTradeFailed,
    setChangeCoinInputAfterFailed: useCallback(
      (flag: boolean) => void dispatch(setChangeCoinInputAfterFailed(flag)),
      [dispatch],
    ),
    rememberAmountInputCurrency: (amountCurrency: string) =>
      p2pSelectionStorage.setUserSelectedCurrency({ amountCurrency }),
  };
}

export type QuickTrade = ReturnType<typeof useQuickTrade>;
