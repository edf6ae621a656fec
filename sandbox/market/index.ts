/*
 * Puts together the market's routes and gives the operator switches to set, stop and start prices.
 * The parts are registered first, and only then do prices begin to move.
 */
import type { SandboxFeature } from '../core/sandbox';
import { books } from './books';
import { charts } from './charts';
import { marketPrices } from './market';
import { poolRequests } from './poolRequests';
import { priceData } from './priceData';
import { rates } from './rates';

export { type Market, marketPrices } from './market';
export { currencyOf } from './money';

/** Everything that can be asked about prices, and the operator's hand on them. */
export const marketData: SandboxFeature = sandbox => {
  const { operator, api } = sandbox;
  const market = marketPrices(sandbox);
  rates(sandbox);
  books(sandbox);
  poolRequests(sandbox);
  charts(sandbox);
  priceData(sandbox);

  operator.add(
    {
      name: 'set-price',
      group: 'Market',
      label: 'Set the price of a coin, and with it its rates, ladder, books and pools',
      fields: { coin: 'btc', usd: '70000' },
      run: ({ coin, usd }) => market.setUsd(coin ?? '', usd ?? ''),
    },
    { name: 'stop-market', group: 'Market', label: 'Keep all prices where they are', run: market.stop },
    { name: 'start-market', group: 'Market', label: 'Let prices move again', run: market.start },
  );
  // Comes after `books`, whose listener is then already in place for the first move.
  market.start();
  // Ends the movement together with the server, so that prices do not go on moving after it has
  // closed.
  api.addHook('onClose', async () => market.stop());
};
