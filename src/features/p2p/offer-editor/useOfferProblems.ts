/*
 * Loads the accounts behind an offer and returns a function that checks form values against the
 * rules and the available balances. The coin, currency and country given to the hook choose what
 * is loaded and whether terms are required; the values to check arrive later, with each call.
 * Problems from both checks end up in one object.
 */
import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { fetchCoinAccount, fetchFiatAccountByCurrency } from '@/core/accounts/actions';
import { isFiatToken } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { selectExchangeRate } from '@/core/market';
import { useIsLoggedIn } from '@/core/session';
import { useAvailableBalance } from '../offers';
import { OfferPriceCalculator } from '../offers/offer-price';
import type { OfferFormValues } from './records';
import { validate, validateBalance } from './rules';

/** Finds everything that is wrong with an offer, with what its owner has in their wallet. */
export function useOfferProblems({
  coin_currency: coin = '',
  currency = '',
  country_code = '',
}: Partial<OfferFormValues>) {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  useEffect(() => {
    // Without a login or a coin neither account is fetched. A fiat token skips only the coin
    // account.
    if (!isLoggedIn || !coin) return;
    if (!isFiatToken(coin)) dispatch(fetchCoinAccount({ coinCurrency: coin }));
    dispatch(fetchFiatAccountByCurrency({ currency }));
  }, [dispatch, isLoggedIn, coin, currency]);

  const { balance: coinBalance } = useAvailableBalance(coin);
  const { balance: fiatBalance } = useAvailableBalance(currency);
  // Where no terms can be written, none are asked for.
  const hasTerms = useServerEnv('country_has_terms_of_trade')?.[country_code.toLowerCase()];
  const needTerms = useServerEnv('terms_of_trade_required');
  // The function gets a new identity when a balance or a terms setting changes, so an effect that
  // depends on it can check again once balances arrive.
  return useCallback(
    (values: OfferFormValues) => {
      // Rate and price are worked out inside the call from the values being checked. Where both
      // checks report the same key, the balance problem replaces the other, as it is spread last.
      const rate = selectExchangeRate(values.reference_exchange ?? '');
      const price = new OfferPriceCalculator(values, rate).pricePerCoinBeforeFee;
      return {
        ...validate(values, hasTerms ? needTerms : {}),
        ...validateBalance(values, { coinBalance, fiatBalance, price }),
      };
    },
    [coinBalance, fiatBalance, hasTerms, needTerms],
  );
}
