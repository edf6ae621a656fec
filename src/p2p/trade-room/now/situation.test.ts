/*
 * Checks for both roles that each listed status yields a title and a sentence about what comes
 * next, and that an unknown status yields none.
 */
import { trade } from '../example';
import { getTradeTitle } from '../model';
import type { TradeStatus } from '../records';
import { titleOfStatus, whatHappensNext } from './situation';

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
      // `picked` and `unpicked` both end this way, so just these two are tried with the picking
      // checkpoint on.
      const one = trade({ status, enable_picking_checkpoint: status.endsWith('picked') }, { role });
      const words = [getTradeTitle(one, true) || titleOfStatus(one), whatHappensNext(one)];
      // The status stands in the compared pair only so that a failure names it; `anything` refuses
      // null and undefined.
      for (const text of words) expect([status, text]).toEqual([status, expect.anything()]);
      // Catches empty texts, and keys that came back untranslated.
      expect(words.filter(text => !text || /^trade_/.test(String(text)))).toEqual([]);
    }
    expect(whatHappensNext(trade({ status: 'paused' as 'paid' }, { role }))).toBeUndefined();
  },
);
