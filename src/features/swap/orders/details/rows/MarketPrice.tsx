import { useCalculatedDestinationSwapAmmRate } from '@/core/market/poolRates';
import { translate } from '@/i18n';
import type { SwapOrder } from '../../records';
import { pairOf } from '../../standing';
import { PriceRow } from './PriceRow';

/** How far the market is from the price that an order waits for. */
export function MarketPrice({ order }: { order: SwapOrder }) {
  const { baseCoin, counterCoin } = pairOf(order);
  const price = useCalculatedDestinationSwapAmmRate({ sourceCoin: baseCoin, destinationCoin: counterCoin });
  return price ? <PriceRow label={translate('swap_market_price_label')} {...{ price, baseCoin, counterCoin }} /> : null;
}
