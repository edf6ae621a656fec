import { offer } from '../offers/example';
import type { TradeMessage, TradeRecord, TradeWithRole } from './records';

/**
 * A trade to try things with: Linh buys a little bitcoin from minhanh and has to pay now. Say only what matters, of the
 * trade and of how its reader sees it: `trade({ status: 'paid' }, { role: 'seller' })`.
 */
export function trade(facts: Partial<TradeRecord> = {}, reader: Partial<TradeWithRole> = {}): TradeWithRole {
  const record: TradeRecord = {
    id: 1,
    ref: 'T1',
    status: 'unpaid',
    coin_currency: 'btc',
    currency: 'VND',
    fiat_currency: 'VND',
    coin_amount: '0.001',
    fiat_amount: '1642176',
    seller_sending_coin_amount: '0.00101',
    seller_sending_coin_amount_with_deposit_fee: '0.00101',
    seller_sending_coin_amount_without_tax: '0.00101',
    buyer_receiving_coin_amount: '0.001',
    taker_side: 'buy',
    offer_data: offer(),
    seller_username: 'minhanh',
    buyer_username: 'linh',
    payment_seconds_to_deadline: 900,
    created_at: '2026-03-01T09:00:00.000Z',
    remaining_reminds: { app: 3, phone: 1 },
    ...facts,
  };
  const role = reader.role ?? 'buyer';
  return {
    role,
    ref: record.ref,
    trade: record,
    partner: { username: role === 'buyer' ? record.seller_username : record.buyer_username },
    payment_method: record.offer_data.payment_method,
    payment_details: {
      bank_name: 'Vietcombank',
      bank_account_number: '0071001234567',
      bank_account_name: 'NGUYEN MINH ANH',
    },
    banking_memo: record.ref,
    coin_currency: record.coin_currency,
    ...reader,
  };
}

/** A line of the same trade's chat. */
export const message = (facts: Partial<TradeMessage> = {}): TradeMessage & { trade_ref: string } => ({
  id: 1,
  trade_ref: 'T1',
  user_id: 21,
  sender_name: 'minhanh',
  content: 'Hello! Please send the money.',
  created_at: '2026-03-01T09:00:05.000Z',
  created_at_timestamp: Date.parse('2026-03-01T09:00:05.000Z') / 1000,
  ...facts,
});
