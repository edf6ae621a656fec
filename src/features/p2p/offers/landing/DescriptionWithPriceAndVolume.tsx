/*
 * Draws nothing; it writes the coin's price and daily volume into the page's description. The
 * price comes from the market's ask rate, the volume from the coin list's data, which it requests
 * itself.
 */
import { useEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { createSelector } from 'reselect';
import { formatFiatAmount, getDisplayPrice } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useBidAskAdsRate } from '@/core/market';
import { translate } from '@/i18n';
import { describePage } from '@/platform/pageHead';
import { selectCoinListPopupData } from '../coin-list';
import { fetchCoinListPopupData } from '../coin-list/actions';

/** What was traded of the coin in the last day, in the given money. */
export const createCoinVolumeSelector = (coin: string, currency: string) =>
  createSelector([selectCoinListPopupData], ({ one_day_volumes: volumes }) =>
    formatFiatAmount(volumes[coin], currency, { unitFormat: 'unit', showDash: true }),
  );

/** Tells search engines what the coin costs today, where people look for it so. */
export function DescriptionWithPriceAndVolume({ coin }: { coin: string }) {
  const dispatch = useDispatch();
  const country_code = useServerEnv('current_country');
  const currency = useServerEnv('current_currency', '');
  const { ask } = useBidAskAdsRate(undefined, coin);
  // The selector has to survive renders, or its cache would start empty each time. Another coin or
  // currency makes a new one.
  const volume = useSelector(useMemo(() => createCoinVolumeSelector(coin, currency), [coin, currency]));
  const price = getDisplayPrice(ask, coin, currency) || '--';
  // The void keeps the dispatch's result from React, which takes what an effect returns for its
  // cleanup.
  useEffect(() => void dispatch(fetchCoinListPopupData({ country_code })), [dispatch, country_code]);
  // Runs again when either figure changes, so a description first written with '--' is replaced
  // once the price is there.
  useEffect(
    () => describePage(translate('cano_desc_root_landing_with_price_volume', { price, volume })),
    [price, volume],
  );
  return null;
}
