import { useDispatch } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { inSeries, translate } from '@/i18n';
import { useLocationStateParams } from '@/navigation';
import { p2pSelectionStorage } from '../best-offers/selectionStorage';
import { usePaymentSettings } from '../best-offers/usePaymentSettings';
import { setFiatCountryCode, setPaymentMethods } from '../offers-list/actions';
import { DEFAULT_ALL_PAYMENT_METHODS } from '../offers-list/slice';
import { EVERYWHERE, type MarketFilter, marketOf, sideOf } from './marketTypes';
import { methodName } from './methodName';
import { useMarketCountry } from './useMarketCountry';

/** In which country and how people want to pay: what holds now, in words too, and the way to another choice. */
export function useMarketFilter() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { type, mode } = useLocationStateParams() as { type?: string; mode?: string };
  const countryCode = useMarketCountry();
  const countryNames = useServerEnv('country_names', {});
  const { selectedPaymentMethods: paymentMethods, giftCardTypes, fiatCurrency } = usePaymentSettings();
  const side = sideOf(type);
  const filter: MarketFilter = { countryCode, paymentMethods, giftCardTypes };
  const isAnyMethod = paymentMethods.includes(DEFAULT_ALL_PAYMENT_METHODS);

  /** The offers follow, and so does the address; with `redirect` nobody goes back to the one before. */
  const show = (next: MarketFilter, { redirect = false } = {}) => {
    dispatch(setPaymentMethods({ paymentMethods: next.paymentMethods, giftCardType: next.giftCardTypes }));
    dispatch(setFiatCountryCode({ fiatCountryCode: next.countryCode }));
    const market = marketOf(side, next);
    stateGo({
      type: 'root.landing',
      payload: { mode, type: market.type, noScrollTop: true, redirect },
      query: market.query,
    });
  };

  return {
    /** What the reader wants to do. */
    side,
    filter,
    isAnyMethod,
    countryName:
      countryCode === EVERYWHERE
        ? translate('filter_all_countries')
        : (countryNames[countryCode] ?? countryCode.toUpperCase()),
    methodNames: isAnyMethod
      ? translate('filter_all_methods')
      : inSeries(
          giftCardTypes.length > 0 ? giftCardTypes : paymentMethods.map(method => methodName(method, fiatCurrency)),
        ),

    show,
    /** The device remembers it for the next visit. */
    choose(change: Partial<MarketFilter>) {
      const next = { ...filter, ...change };
      p2pSelectionStorage.setSelectedFiatCountryCode(next.countryCode);
      p2pSelectionStorage.setSelectedPaymentMethods(next.paymentMethods);
      p2pSelectionStorage.setGiftCardTypes(next.giftCardTypes);
      show(next);
    },
  };
}
