import type { MerchantCharge } from '@/merchant/payment/records';

export interface Standing {
  tone: 'waiting' | 'done' | 'over';
  title: string;
  text: string;
}

/** What the shop reads at its till. It follows from the same record that the customer's page draws. */
export function howItStands(charge: MerchantCharge): Standing {
  const { status, payer_username, coin_currency, payment_coin_currency } = charge;
  const coin = payment_coin_currency ?? coin_currency;
  const received = Number(charge.received_coin_amount);
  const needed = Number(charge.equivalent_coin_amounts?.[coin] ?? charge.coin_amount);
  const amount = (count: number) => `${Number(count.toFixed(8))} ${coin.toUpperCase()}`;

  if (status === 'completed') {
    const text = received > needed ? `The customer sent ${amount(received - needed)} too much and keeps it.` : '';
    return { tone: 'done', title: 'Paid', text };
  }
  if (status === 'cancelled') {
    const text = received > 0 ? `${amount(received)} came too late. The customer keeps it.` : 'Nothing was paid.';
    return { tone: 'over', title: 'Cancelled', text };
  }
  if (status !== 'pending' && status !== 'confirmed')
    return { tone: 'waiting', title: 'The money is on its way', text: 'It is there in a few seconds.' };
  const who = payer_username ? `${payer_username} is paying` : 'Waiting for the customer';
  const missing = `${amount(received)} has arrived, ${amount(needed - received)} is missing.`;
  return { tone: 'waiting', title: who, text: received > 0 ? missing : '' };
}
