import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { reportError } from '@/core/analytics';
import type { RootState } from '@/core/store';
import { p2pSelectionStorage } from '../best-offers/selectionStorage';
import { DEFAULT_ALL_PAYMENT_METHODS, isFilterUntouched } from '../offers-list/slice';
import type { MarketFilter } from './marketTypes';
import { useMarketFilter } from './useMarketFilter';

/** What was chosen on this device last, if it was for the offers of this country. */
async function readLastFilter(countryCode: string): Promise<MarketFilter | undefined> {
  if ((await p2pSelectionStorage.getSelectedFiatCountryCode()) !== countryCode) return undefined;
  const paymentMethods = await p2pSelectionStorage.getSelectedPaymentMethods();
  const giftCardTypes = JSON.parse((await p2pSelectionStorage.getGiftCardTypes()) ?? '[]');
  const isAnyMethod = paymentMethods.length === 0 || paymentMethods.includes(DEFAULT_ALL_PAYMENT_METHODS);
  return isAnyMethod ? undefined : { countryCode, paymentMethods, giftCardTypes };
}

/** Who comes back finds the market as they left it; an address that names a filter counts more. */
export function useLastFilter(isFilterNamed: boolean) {
  const { filter, show } = useMarketFilter();
  const store = useStore<RootState>();
  useEffect(() => {
    if (isFilterNamed) return;
    let isLeft = false;
    readLastFilter(filter.countryCode).then(last => {
      if (last && !isLeft && isFilterUntouched(store.getState())) show(last, { redirect: true });
    }, reportError);
    return () => {
      isLeft = true;
    };
  }, []);
}
