/*
 * Gives the operator switches for what the outside world would do to coins under way: a withdrawal
 * fails, a gift is claimed, a network closes. The first two look up a record in `outgoingCoins`
 * and pass it to `withdrawals` or `gifts`, which do the actual work. The third keeps its own map
 * of closed networks and publishes it through the server settings.
 */
import { missing } from '../../core/refuse';
import type { SandboxFeature } from '../../core/sandbox';
import { coinSettings } from '../../environment/coins';
import { serverSettings } from '../../environment/settings';
import { gifts } from './gifts';
import { isGift, outgoingCoins } from './outgoingCoins';
import { withdrawals } from './withdrawals';

/** What can happen to coins on their way. */
export const sendingSwitches: SandboxFeature = sandbox => {
  const { operator, users } = sandbox;
  const outgoing = outgoingCoins(sandbox);
  // Each network has its list from the start: pages take the first one for the whole coin.
  const closed = Object.fromEntries(Object.keys(coinSettings.layer_to_names ?? {}).map(one => [one, [] as string[]]));

  /** The newest that is still under way, or the one that is named. */
  const find = (ofGifts: boolean, id?: string) =>
    outgoing
      .all()
      .find(one => isGift(one.record) === ofGifts && !outgoing.isOver(one) && (!id || String(one.record.id) === id));

  operator.add(
    {
      name: 'fail-withdrawal',
      group: 'Wallets',
      label: 'Let a coin withdrawal fail: the newest under way, else the next one, or the one with this id',
      fields: { id: '' },
      run({ id }) {
        const found = find(false, id);
        // Without an id and with nothing under way, the failure is kept for the next withdrawal. A
        // given id that matches nothing is an error instead, so that it doesn't hit some other
        // withdrawal later.
        if (found) withdrawals(sandbox).fail(found);
        else if (id) missing(`No withdrawal ${id} is under way`);
        else withdrawals(sandbox).failNext();
      },
    },
    {
      name: 'claim-gift',
      group: 'Wallets',
      label: 'Let somebody claim a coin gift that waits (without an id the newest)',
      fields: { id: '', username: 'hoa' },
      run({ id, username }) {
        const found = find(true, id);
        // A gift its sender hasn't confirmed is still `unconfirmed` and can't be claimed.
        if (found?.record.status !== 'pending') missing('No such gift waits for anybody');
        gifts(sandbox).claim(found, users.named(username));
      },
    },
    {
      name: 'close-network',
      group: 'Wallets',
      label: 'Close a network for withdrawals of these coins (with commas; open it when empty)',
      fields: { network: 'ethereum', coins: 'usdt,usdc' },
      run({ network = '', coins = '' }) {
        if (!closed[network]) missing(`There is no network "${network}"`);
        // Replaces the network's list rather than adding to it: `usdt,usdc` closes it for two
        // coins, and empty text leaves an empty list, which opens it again.
        closed[network] = coins.split(',').filter(Boolean);
        const { coin_restrictions } = serverSettings(sandbox).of('');
        // Sends the whole map, so networks closed earlier stay closed, and keeps restrictions
        // other than those on withdrawals.
        serverSettings(sandbox).change('', { coin_restrictions: { ...coin_restrictions, withdrawal: { ...closed } } });
      },
    },
  );
};
