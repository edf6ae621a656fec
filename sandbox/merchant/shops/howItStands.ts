/*
 * Turns a charge into the tone, title and text that a till shows. It compares what came with what
 * was needed, then goes by status: completed, cancelled, on its way, or still waiting for money.
 * `sentOn` adds a sentence to a completed charge whose coin went on to an outside address.
 */
import Big from 'big.js';
import type { MerchantCharge } from '@/features/merchant/payment/records';
import { said } from '../../core/languages';

export interface Standing {
  tone: 'waiting' | 'done' | 'over';
  title: string;
  text: string;
}

/** What the shop reads at its till. It follows from the same record that the customer's page draws. */
export function howItStands(charge: MerchantCharge): Standing {
  const { status, payer_username: payer, coin_currency, payment_coin_currency } = charge;
  const coin = payment_coin_currency ?? coin_currency;
  const received = Number(charge.received_coin_amount);
  // The first that is there counts: the amount set for sending, the equivalent in the coin paid
  // with, then the charge's own amount.
  const needed = Number(charge.coin_sent ?? charge.equivalent_coin_amounts?.[coin] ?? charge.coin_amount);
  // Eight decimals and back to a number drops the noise of floating point: 0.3 − 0.1 gives
  // 0.19999999999999998, which reads as 0.2.
  const amount = (count: number) => `${Number(count.toFixed(8))} ${coin.toUpperCase()}`;
  const came = amount(received);

  if (status === 'completed') {
    const over = amount(received - needed);
    const tooMuch = said(
      `The customer sent ${over} too much and keeps it.`,
      `Khách gửi thừa ${over} và giữ lại số này.`,
    );
    // Either part may be absent: `false` when nothing was sent in excess, undefined when nothing
    // went on. `filter` drops both, so the text may be empty.
    const text = [received > needed && tooMuch, sentOn(charge)].filter(Boolean).join(' ');
    return { tone: 'done', title: said('Paid', 'Đã thanh toán'), text };
  }
  if (status === 'cancelled') {
    const late = said(
      `The payment was closed before the full amount arrived. The customer keeps the ${came} that came.`,
      `Khoản thanh toán đã đóng trước khi số tiền đến đủ. Khách giữ lại ${came} đã đến.`,
    );
    const text = received > 0 ? late : said('Nothing was paid.', 'Chưa có khoản nào được trả.');
    return { tone: 'over', title: said('Cancelled', 'Đã hủy'), text };
  }
  // Whatever isn't completed, cancelled, pending or confirmed counts as money on its way.
  if (status !== 'pending' && status !== 'confirmed')
    return {
      tone: 'waiting',
      title: said('The money is on its way', 'Tiền đang đến'),
      text: said('It is there in a few seconds.', 'Tiền sẽ đến sau vài giây.'),
    };
  // With 12 needed and 5 received, the text names 5 as arrived and 7 as missing. While nothing has
  // come, the text stays empty.
  const missing = amount(needed - received);
  return {
    tone: 'waiting',
    title: payer
      ? said(`${payer} is paying`, `${payer} đang thanh toán`)
      : said('Waiting for the customer', 'Đang chờ khách hàng'),
    text:
      received > 0 ? said(`${came} has arrived, ${missing} is missing.`, `Đã nhận ${came}, còn thiếu ${missing}.`) : '',
  };
}

/** Bought coin that the shop wants at an address outside. */
function sentOn({ coin_address, payment_method, coin_amount, coin_withdrawal_fee, coin_currency }: MerchantCharge) {
  if (!coin_address || payment_method !== 'buy_coin') return;
  // `Big` subtracts decimals exactly, and an absent fee counts as 0: 45 less a fee of 1 gives 44.
  const rest = `${new Big(coin_amount).minus(coin_withdrawal_fee ?? 0).toFixed()} ${coin_currency.toUpperCase()}`;
  return said(`${rest} went on to the shop's own wallet.`, `${rest} đã được chuyển đến ví riêng của cửa hàng.`);
}
