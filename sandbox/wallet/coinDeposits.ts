/*
 * Serves users the list of their coin deposits and single ones by id, and gives the operator a
 * switch that sends coins from outside. The switch checks its input and finds the address at once,
 * but hands the coins to `arrivedCoins` only after a delay. From there that service moves the
 * deposit on.
 */
import Big from 'big.js';
import { pageOf } from '../core/paging';
import { missing, refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { arrivedCoins } from './arrivedCoins';
import { ownAddresses } from './ownAddresses';

/** Until a network tells of coins that were sent, in ms. */
const SEEN = 2000;

/** The coins that came to a user's addresses, and how to let some come. */
export const coinDeposits: SandboxFeature = sandbox => {
  const { api, operator, users, clock } = sandbox;
  const arrived = arrivedCoins(sandbox);

  type Query = { coin_currency?: string; address?: string; page?: string };
  api.get<{ Querystring: Query }>('/api/v1/coin_deposits', async request => {
    const { coin_currency, address, ...page } = request.query;
    const own = arrived
      .of(signedIn(request))
      .filter(record => record.coin_currency === coin_currency && (!address || record.coin_address === address));
    // Four a page unless the request says otherwise: its own values come later in the spread and
    // win.
    const { items, meta } = pageOf(own, { per_page: '4', ...page });
    return { coin_deposits: items, meta };
  });
  api.get<{ Params: { id: string } }>('/api/v1/coin_deposits/:id', async request => {
    // Searched only among the reader's own deposits. The id in the path is text, so the number is
    // compared as text.
    const deposit = arrived.of(signedIn(request)).find(({ id }) => String(id) === request.params.id);
    if (!deposit) missing("We can't find this deposit.", 'Không tìm thấy lệnh nạp này.');
    return deposit;
  });

  operator.add({
    name: 'send-coin',
    group: 'Wallets',
    label: "Send coins from outside to a user's deposit address",
    fields: { username: 'linh', coin: 'usdt', network: 'tron', amount: '25' },
    run({ username, coin = '', network, amount = '' }) {
      const owner = users.named(username);
      // A coin with a single address takes it whatever network is named, so the default "tron"
      // does no harm for btc. With several, the name has to match.
      const address = ownAddresses(sandbox)
        .of(owner, coin)
        .find(({ type }, _, { length }) => length === 1 || type === network);
      if (!address) refuse(`${username} has no ${coin} address on "${network}"`);
      // Plain decimals only: "-1", "1e3" and ".5" fail the pattern, "0.00" the second check.
      if (!/^\d+(\.\d+)?$/.test(amount) || new Big(amount).eq(0)) refuse(`"${amount}" is no amount`);
      clock.after(SEEN, () =>
        arrived.receive(owner, { coin, amount, address: address.address, network: address.type }),
      );
      return { address: address.address };
    },
  });
};
