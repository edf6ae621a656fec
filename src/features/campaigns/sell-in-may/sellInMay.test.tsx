import { act, fireEvent, screen } from '@testing-library/react-native';
import { socketMessageReceived } from '@/core/socket/actions';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import * as page from '.';
import type { SellInMayCampaign } from './records';

const path = '/api/v1/lucky_trade_campaigns/sell_in_may';
const campaign = (left: number): SellInMayCampaign => ({
  id: 5,
  name: 'Sell in May and win',
  end_date: '2027-05-31',
  min_volume_usdt: '10',
  trade_volume_in_usdt: '0',
  spins: [{ spin_type: 'daily', left }],
  gifts: [],
});
const gift = { gift_type: 'coin_gift', amount: '2', currency: 'usdt', campaign_end_date: '2027-05-31' };
const spins = () => server.requests.filter(({ path: asked }) => asked === `${path}/spin`);

async function open() {
  server.answers(`${path}/info`, campaign(2));
  const opened = openPage(page, {}, {});
  return { ...opened, box: await screen.findByRole('button', { name: 'Open a box' }) };
}

test('a double press opens one box; its gift is told, and the count is that of the servers', async () => {
  const { box } = await open();
  server.answers(`${path}/spin`, gift, { method: 'POST' });
  server.answers(`${path}/info`, campaign(1));
  fireEvent.press(box);
  fireEvent.press(box);
  expect(await screen.findByText('2.00 USDT')).toBeOnTheScreen();
  expect(await screen.findByText('Left to open: 1')).toBeOnTheScreen();
  expect(spins()).toMatchObject([{ body: { spin_type: 'daily' } }]);
});

test('a gift whose answer got lost is asked after, and no second box is spent', async () => {
  const { box } = await open();
  server.answers(`${path}/spin`, {}, { method: 'POST', status: 502 });
  const key = expect.stringMatching(/^\/api\/v1\/requests\/.+\/outcome$/);
  fireEvent.press(box);
  await screen.findByText('Left to open: 2');
  await act(async () => {});
  expect(spins()).toHaveLength(1);
  expect(server.requests.map(request => request.path)).toContainEqual(key);
});

test('a box that came with the day is empty, and not too small a trade', async () => {
  const { box } = await open();
  server.answers(`${path}/spin`, { ...gift, gift_type: 'trade_more', amount: '0' }, { method: 'POST' });
  fireEvent.press(box);
  expect(await screen.findByTestId('lucky-trade-popup')).not.toHaveTextContent(/amount/i);
});

test.each([
  ['what was won went to the wallet', [{ amount: '2', currency: 'usdt', won_at_timestamp: 1_800_000_000 }], /wallet/],
  ['whoever won nothing looks for nothing there', [], /^This campaign is over. You didn't win anything/],
])('after the campaign, %s', async (_, gifts, text) => {
  server.answers(`${path}/info`, { ...campaign(0), end_date: '2020-05-31', gifts });
  openPage(page, {}, {});
  expect(await screen.findByText(/^This campaign is over/)).toHaveTextContent(text);
  expect(screen.queryAllByText('Your gifts')).toHaveLength(gifts.length);
});

test('a trade that ends meanwhile brings its box at once', async () => {
  const { store } = await open();
  const channel = '3:sell_in_may_5';
  const data = { channel, event: 'update', ...campaign(3) };
  act(() => void store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:update`, data })));
  expect(screen.getByText('Left to open: 3')).toBeOnTheScreen();
});
