/*
 * Reads orders back through the lists and the routes of single orders, then stops one and looks at
 * the tax on others. The first two tests rest on the history that the users have from the start,
 * so the counts in them change when that history does. Each list is filtered on the server; the
 * tests compare the refs that come back.
 */
import type { SwapOrder } from '@/features/swap/orders/records';
import { useExchange } from '../../testing';

const exchange = useExchange();
const list = async (query: string, username = 'linh') => (await exchange.as(username)('GET', `/api/v1/${query}`)).body;

test('linh has swapped for three months, in every status and in one step too; tabs, pairs and kinds find them again', async () => {
  const { swap_orders: orders, meta }: { swap_orders: SwapOrder[]; meta: object } =
    await list('swap_orders?per_page=100');
  expect(meta).toMatchObject({ total_items: orders.length });
  expect(new Set(orders.map(({ status }) => status)).size).toBe(9);
  const times = orders.map(one => one.created_at_timestamp);
  // Newest first, whatever order they were added in.
  expect(times).toEqual([...times].sort((one, other) => other - one));

  const refs = async (query: string, name = 'swap_orders') =>
    (await list(query))[name].map(({ ref }: SwapOrder) => ref) as string[];
  expect((await refs('swap_orders?tab_status=followed')).length).toBe(3);
  // A page holds ten unless the request says otherwise, so the closed ones ask for 100, while the
  // open ones have to fit on one page.
  const [open, closed] = [
    await refs('swap_orders?tab_status=opening'),
    await refs('swap_orders?tab_status=closed&per_page=100'),
  ];
  // Equal lists show that each order is in exactly one of the two tabs: a missing or a doubled ref
  // would fail here.
  expect([...open, ...closed].sort()).toEqual(orders.map(({ ref }) => ref).sort());
  // The pair is found in both directions, so swaps from usdt to eth are among these three.
  expect((await refs('swap_orders?source_coin=eth&destination_coin=usdt')).length).toBe(3);
  expect((await refs('limit_orders', 'limit_orders')).length).toBe(3);
  expect((await refs('amm_orders?sources[]=vantorix_express', 'amm_orders')).length).toBe(10);

  const [ref] = await refs('swap_orders?tab_status=closed');
  const other = exchange.as('chidi');
  // Only the user's own orders are searched, so somebody else's looks like one that doesn't exist.
  expect((await other('GET', `/api/v1/swap_orders/${ref}`)).status).toBe(404);
  expect((await other('PUT', `/api/v1/swap_orders/${ref}/follow`)).status).toBe(404);
  await exchange.as('linh')('PUT', `/api/v1/swap_orders/${ref}/follow`);
  expect(await refs('swap_orders?tab_status=followed')).toContain(ref);

  // The market of people has a list of them too.
  const followed = async () => (await list('followed_trades?type=InstantOrder')).followed_trades as { ref: string }[];
  expect((await followed()).map(one => one.ref)).toContain(ref);
  await exchange.as('linh')('DELETE', `/api/v1/followed_trades?followable_type=InstantOrder&followable_id=${ref}`);
  // Back to the three from the start, so the list of swaps and this one share the same mark.
  expect((await followed()).length).toBe(3);
});

test('an order from before can be stopped: what lay outside the wallet comes into it', async () => {
  const { sandbox, as } = exchange;
  const balance = () => Number(sandbox.ledger.account(sandbox.users.named('linh').id, 'btc').balance);
  const before = balance();
  const { limit_orders: orders } = await list('limit_orders?tab_status=opening');
  await as('linh')('PUT', `/api/v1/limit_orders/${orders[0].ref}/stop`);
  // Stopping takes two seconds; until then the money isn't given back.
  sandbox.clock.advance(2300);
  // The whole amount comes, since nothing of this order was exchanged. It is paid in and not
  // unfrozen, because it never lay in the wallet's frozen part.
  expect(balance()).toBeCloseTo(before + Number(orders[0].source_amount), 8);
});

test('India keeps a hundredth of what a coin is sold for, and nothing of a coin that is bought', async () => {
  const { sandbox, as } = exchange;
  const swap = async (source_coin: string, destination_coin: string, source_amount: string, least: string) => {
    const request = { source_coin, destination_coin, source_amount, estimated_destination_amount: least };
    const { body } = await as('arjun')('POST', '/api/v1/amm_orders', request);
    sandbox.clock.advance(3300);
    return (await list(`amm_orders/${body.ref}`, 'arjun')) as SwapOrder;
  };
  const sold = await swap('btc', 'inr', '0.001', '5000');
  expect(sold.tds_deduction_currency).toBe('inr');
  // One decimal allows a difference of less than 0.05 rupees, enough for the rounding of the tax.
  expect(Number(sold.tds_deduction_amount)).toBeCloseTo(Number(sold.destination_amount) / 100, 1);
  expect((await swap('inr', 'btc', '5000', '0.0008')).tds_deduction_amount).toBeUndefined();
});
