/*
 * Adds up to two rows to a list of offers: one for buying the coin with a card, one for publishing
 * an offer. Both depend on whether their route is built, and both navigate through the same
 * stateGo.
 */
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { useStateGo } from '@/core/location';
import { useExchangeRate } from '@/core/market';
import { useCurrentUser } from '@/core/session';
import { isBuilt } from '@/navigation';
import { SimplexOfferItem } from './SimplexOfferItem';
import type { OffersListViewProps } from './viewProps';
import { WantBetterPrice } from './WantBetterPrice';

/** For those to whom no offer appeals. */
export function OtherWays({ coin = '', offerType, offersIds }: OffersListViewProps) {
  const stateGo = useStateGo();
  const blacklisted = useCurrentUser()?.is_in_blacklist;
  const dollars = useExchangeRate(coin);
  // The card row fits a list of 'sell' offers, whose reader wants to buy. Without a configured
  // simplex_coins this is undefined and the row stays away.
  const isSoldForCards = offerType === 'sell' && COIN_CURRENCY_CONFIG.simplex_coins?.includes(coin);
  return (
    <>
      {isSoldForCards && isBuilt('root.simplexCreate') && (
        <SimplexOfferItem coinCurrency={coin} offerExchangeRate={dollars} stateGo={stateGo} />
      )}
      {isBuilt('root.offerCreate') && (
        <WantBetterPrice
          offerType={offerType}
          noOffer={offersIds.length === 0}
          blacklisted={blacklisted}
          stateGo={stateGo}
        />
      )}
    </>
  );
}
