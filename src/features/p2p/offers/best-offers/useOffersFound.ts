import { useSelector } from 'react-redux';
import { selectCurrentUserName } from '@/core/session';
import type { RootState } from '@/core/store';
import { useMarketCountry } from '../filters/useMarketCountry';
import { selectOffersList } from '../offers-list';
import type { OfferRecord, OfferType } from '../records';
import { bestForReader } from './bestForReader';
import { selectQuickTrade } from './slice';

/** What there is for whoever wants to buy or sell a coin: for the amount they typed or, without one, in the whole market. */
export function useOffersFound({ coin, side }: { coin: string; side: OfferType }) {
  const countryCode = useMarketCountry();
  const offerType: OfferType = side === 'buy' ? 'sell' : 'buy';
  const list = useSelector((state: RootState) =>
    selectOffersList(state, { offerScope: 'public', offerType, coin, countryCode }),
  );
  const search = useSelector(selectQuickTrade);
  const { answered } = search;
  const isSearch = answered?.coinCurrency === coin && answered.offerType === offerType;

  const { offers, offersIds } = isSearch ? search : list;
  const reader = useSelector(selectCurrentUserName);
  const front = isSearch ? offersIds.map(id => search.offers[id]) : (list.front ?? []);
  return {
    /** That somebody else has: nobody trades with themselves. */
    best: bestForReader(front.filter(offer => offer && offer.username !== reader) as OfferRecord[]),
    /** Absent until it is known. */
    count: isSearch ? offersIds.length : offers && (list.meta?.total_items ?? offersIds.length),
    /** The search and for what it was; nothing while the whole market is shown. */
    search: isSearch ? { ...search, answered } : undefined,
  };
}
