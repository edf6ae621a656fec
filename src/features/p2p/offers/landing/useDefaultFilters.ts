import { useEffect, useState } from 'react';
import { getServerEnvFromStore } from '@/core/env';
import { useStateGo } from '@/core/location';
import { useLocationQuery } from '@/navigation';
import { usePaymentSettings } from '../best-offers';
import {
  EVERYWHERE,
  formatP2pGcUrl,
  GIFT_CARDS,
  giftCardTypesBySlug,
  isGiftCardMarket,
  paymentMethodsBySlug,
  sideOf,
} from '../filters/marketTypes';
import { useMarketCountry } from '../filters/useMarketCountry';
import { DEFAULT_ALL_PAYMENT_METHODS } from '../offers-list';

const ALL = [DEFAULT_ALL_PAYMENT_METHODS];
const slugOf = (type: string) => type.replace(/^.*?via-/, '');

/**
 * Shows what the address names: a link to "buy-via-momo" opens the market with that filter. An address without a type
 * leaves the filter as it is. True once the offers can be asked for.
 */
export function useDefaultFilters({ mode, type }: { mode: string; type?: string }) {
  const stateGo = useStateGo();
  const country = useMarketCountry();
  const settings = usePaymentSettings();
  const { setSelectedPaymentMethods, setSelectedFiatCountryCode, setGiftCardTypes } = settings;
  const named = useLocationQuery().payment_methods;
  const [isReady, setReady] = useState(!type && !named);

  function setDefaultFilterByGroup(group: string) {
    if (isGiftCardMarket(group)) handleFilterGiftCard(group);
    else if (group === 'buy-via-usd' || group === 'sell-via-usd') setSelectedPaymentMethods(ALL);
    else if (group !== 'buy' && group !== 'sell') handleFilterSinglePaymentMethod(group);
  }

  function handleFilterGiftCard(group: string) {
    const { selectedPaymentMethods, giftCardTypes } = settings;
    const chosen = formatP2pGcUrl({ type: `${sideOf(group)}-via-gift-card`, giftCardTypes });
    // Somebody has just chosen several kinds of cards, which have no address of their own.
    if (chosen === group && selectedPaymentMethods.includes(GIFT_CARDS)) return;
    const kind = giftCardTypesBySlug()[slugOf(group)];
    setSelectedPaymentMethods([GIFT_CARDS]);
    setGiftCardTypes(kind ? [kind] : []);
  }

  function handleFilterSinglePaymentMethod(group: string) {
    const methods = paymentMethodsBySlug();
    const slug = slugOf(group);
    const firstWord = slug.replace(/-.*/, '');
    const isEverywhere = [getServerEnvFromStore('current_country'), settings.selectedFiatCountryCode].includes(
      EVERYWHERE,
    );
    const method = (!group.includes('-usd') && methods[slug]) || (isEverywhere && methods[firstWord]);
    if (method) return setSelectedPaymentMethods([method]);
    setSelectedPaymentMethods(ALL);
    stateGo({ type: 'root.landing', payload: { mode, type: 'buy', noScrollTop: true } });
  }

  useEffect(() => {
    if (type) setDefaultFilterByGroup(type);
    // Several methods, or one of another country, have no type of their own.
    if (named) setSelectedPaymentMethods(String(named).split(','));
    setSelectedFiatCountryCode(country);
    setReady(true);
  }, [type, country, named]);
  return isReady;
}
