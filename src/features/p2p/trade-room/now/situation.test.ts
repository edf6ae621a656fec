import { trade } from '../example';
import { getTradeTitle } from '../model';
import type { TradeStatus } from '../records';
import { titleOfStatus, whatHappensNext, withdrawalAfter } from './situation';

const statuses: TradeStatus[] = [
  'awaiting',
  'aborted',
  'awaiting_fiat',
  'aborted_fiat',
  'unpaid',
  'picked',
  'unpicked',
  'paid',
  'disputed',
  'released',
  'cancelled',
  'cancelled_automatically',
];

test.each(['buyer', 'seller'] as const)(
  'wherever a trade stands, its %s reads what goes on and what comes next',
  role => {
    for (const status of statuses) {
      const one = trade({ status, enable_picking_checkpoint: status.endsWith('picked') }, { role });
      const words = [getTradeTitle(one, true) || titleOfStatus(one), whatHappensNext(one)];
      for (const text of words) expect([status, text]).toEqual([status, expect.anything()]);
      expect(words.filter(text => !text || /^trade_/.test(String(text)))).toEqual([]);
    }
    expect(whatHappensNext(trade({ status: 'paused' as 'paid' }, { role }))).toBeUndefined();
  },
);

test('the money of a withdrawal is never said to be back while it waits for another user', () => {
  const fiat_token_withdrawal = { id: 5, status: 'awaiting', user_id: 3 };
  const one = (status: TradeStatus, role: 'buyer' | 'seller') => trade({ status }, { role, fiat_token_withdrawal });
  for (const status of ['cancelled', 'cancelled_automatically', 'unpicked'] as const) {
    expect(whatHappensNext(one(status, 'seller'))).toMatch(/^You weren't paid in this trade/);
    expect(withdrawalAfter(one(status, 'buyer'))).toBeUndefined(); // it is not theirs
  }
  expect(withdrawalAfter(one('paid', 'seller'))).toBeUndefined();
});
