/*
 * Keeps which coins are slowed down on which network, and lets the operator change that. The map
 * lives in a service, so the route, the switch and whoever asks isBusy read the same object, and
 * it is changed in place.
 */
import { missing } from '../core/refuse';
import type { Sandbox } from '../core/sandbox';
import { service } from '../core/service';
import { coinSettings } from '../environment/coins';

/** How busy the networks are. Coins sent on a busy one take hours. */
export const networkCongestion = service(() => {
  const congested: Record<string, string[]> = {};
  return {
    congested,
    // A network that was never set counts as free.
    isBusy: (network: string, coin: string) => !!congested[network]?.includes(coin),
  };
});

export function networks(sandbox: Sandbox) {
  const { api, rooms, operator } = sandbox;
  const { congested } = networkCongestion(sandbox);

  api.get('/api/v1/network_congestions', async () => congested);
  operator.add({
    name: 'congestion',
    group: 'Wallets',
    label: 'A network is busy for these coins (with commas; for none when empty)',
    fields: { network: 'ethereum', coins: 'usdt,usdc' },
    run({ network = '', coins = '' }) {
      if (!coinSettings.layer_to_names?.[network]) missing(`There is no network "${network}"`);
      // "usdt,usdc" becomes two coins. An empty text splits into one empty entry, which the filter
      // removes, so the network is free again.
      congested[network] = coins.split(',').filter(Boolean);
      // Clients get the whole map, in the same shape as the GET route returns it.
      rooms.send('network_congestions', 'updated', congested);
    },
  });
}
