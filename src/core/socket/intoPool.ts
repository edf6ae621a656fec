/*
 * Sorts a message by its full name, and failing that by its channel, and passes market data to the
 * handler that stores it. The routine runs the subscribers' callbacks only where true comes back.
 */
import {
  type AccumulatedPriceLadder,
  type CountryAdsRates,
  type ExchangeRates,
  handleAccumulatedPriceLaddersUpdate,
  handleAdsRatesUpdate,
  handleAmmPoolsUpdate,
  handleExchangeRateUpdate,
  type PoolState,
} from '@/core/market';
import { isAdsRates, type SocketMessage } from './records';

/** Writes what a market channel tells into the pool. Returns whether the message is also for its subscribers. */
export function intoPool(eventFullName: string, message: SocketMessage) {
  switch (eventFullName) {
    case 'socket:exchange_rates:update':
      handleExchangeRateUpdate(message as SocketMessage<{ exchange_rates: ExchangeRates }>);
      return false;
    case 'socket:accumulated_price_ladders:update':
      handleAccumulatedPriceLaddersUpdate(message as SocketMessage<AccumulatedPriceLadder>);
      return false;
    case 'socket:amm_pools:update':
      handleAmmPoolsUpdate(message as SocketMessage<{ poolState: PoolState }>);
      return true;
    default:
      // "vnd_ads_rates" goes into the pool whatever its event is called; "trade_1" is left
      // untouched and goes to its subscribers.
      if (!isAdsRates(message.channel)) return true;
      handleAdsRatesUpdate(message as Record<string, CountryAdsRates | string>);
      return false;
  }
}
