/*
 * Checks the words and the colour that a trade's card gets, case by case. Each row lays a few
 * facts over the example trade, and some also change its reader, so whatever a row leaves out
 * comes from the example.
 */
import { setEnvConfig } from '@/core/env/globals';
import { offer } from '../../offers/example';
import { trade } from '../../trade-room/example';
import type { TradeRecord, TradeWithRole } from '../../trade-room/records';
import { statusOfCard } from './statusOfCard';

/**
 * Shared by two rows that differ only in the reader: the seller gets 'In progress', the example's
 * own reader 'Marked as paid'.
 */
const throughBank = {
  status: 'paid',
  coin_currency: 'vndk',
  taker_side: 'sell',
  offer_data: offer({ payment_method: 'p2p_banking' }),
} as const;

// The last row casts a status that the types don't know, to show that its raw name and the
// 'warning' colour are used.
test.each<[string, Partial<TradeRecord>, Partial<TradeWithRole>, ReturnType<typeof statusOfCard>]>([
  ['waits for the money', { status: 'unpaid' }, {}, { text: 'Waiting for payment', variant: 'warning' }],
  [
    'has to be accepted',
    { status: 'unpaid', enable_picking_checkpoint: true },
    { role: 'seller' },
    { text: 'Waiting for the buyer to accept', variant: 'warning' },
  ],
  [
    'must not be paid',
    { status: 'unpaid', is_payment_stopped: true },
    {},
    { text: 'Stopped', variant: 'danger-light' },
  ],
  ['may be paid already', { status: 'unpaid', is_reopened: true }, {}, { text: 'Payment', variant: 'warning' }],
  ['pays out to a bank', throughBank, { role: 'seller' }, { text: 'In progress', variant: 'info-light' }],
  ['is paid by a bank', throughBank, {}, { text: 'Marked as paid', variant: 'info-light' }],
  ['is newer than the app', { status: 'paused' as 'paid' }, {}, { text: 'paused', variant: 'warning' }],
])('the card of a trade that %s', (_, facts, reader, shown) => {
  // Set before the trade is read, so that vndk counts as a fiat token in every row.
  setEnvConfig({ serverEnv: { fiat_tokens: ['vndk'] } });
  expect(statusOfCard(trade(facts, reader))).toEqual(shown);
});
