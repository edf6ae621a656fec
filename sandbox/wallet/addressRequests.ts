/*
 * Gives users deposit addresses and lets the operator take them away. Both ways pass through
 * `known`, which settles the coin's network before `ownAddresses` is touched.
 */
import { refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { walletAccounts } from './accounts';
import { networksOf, ownAddresses } from './ownAddresses';

export const addressRequests: SandboxFeature = sandbox => {
  const { api, operator, users } = sandbox;
  const addresses = ownAddresses(sandbox);
  /** A coin that can come by one network only needs none to be named: the app doesn't know what it is called. */
  const known = (coin = '', named = '') => {
    const networks = networksOf(coin);
    // With no network named, a coin that has just one gets that one. With two or more this is
    // `false`, and the request is refused.
    const network = named || (networks.length === 1 && networks[0]);
    if (!network || !networks.includes(network))
      return refuse('This coin has no such network.', 'Coin này không có mạng đó.');
    return [coin, network] as const;
  };

  // Asking for a first address and for a new one do the same thing, so both paths share one
  // handler.
  for (const name of ['regenerate', 'generate_coin_address_for_current_deposit_account'])
    api.post<{ Body: { coin_currency?: string; address_type?: string } }>(
      `/api/v1/coin_accounts/${name}`,
      async request => {
        const user = signedIn(request);
        const [coin, network] = known(request.body.coin_currency, request.body.address_type);
        addresses.give(user, coin, network);
        // Read after `give`, so that the answer shows the account as it is now.
        return walletAccounts(sandbox).coin(user, coin);
      },
    );

  operator.add({
    name: 'take-address',
    group: 'Wallets',
    label: "Take a user's deposit address away: they have to ask for a new one",
    fields: { username: 'linh', coin: 'usdt', network: 'tron' },
    run: ({ username, coin, network }) => addresses.take(users.named(username), ...known(coin, network)),
  });
};
