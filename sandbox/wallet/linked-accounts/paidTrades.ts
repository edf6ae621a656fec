import Big from 'big.js';
import type { SandboxFeature } from '../../core/sandbox';
import { type Trade, tradeBook } from '../../p2p/trades/tradeBook';
import { holderName } from '../fiat/deposits/ownAccounts';
import { bank, type PaymentReport } from './bank';

const BOOKING_TAKES = 5000;

/** What the seller's bank would say of the payment that a trade waits for. */
export const rightReport = (trade: Trade, now: number): Omit<PaymentReport, 'id'> => ({
  consent_id: trade.linked_account?.consent?.id ?? '',
  amount: trade.fiat_amount,
  currency: trade.offer_data.currency,
  message: trade.ref,
  sender_name: holderName(trade.buyer),
  booked_at_timestamp: Math.floor(now / 1000),
});

/** Money moves between banks when a played trader pays or is paid. Between two people somebody says it on the operator page. */
export const paidTrades: SandboxFeature = sandbox => {
  const { clock } = sandbox;
  tradeBook(sandbox).onChange((trade, before) => {
    const { buyer, seller, status, linked_account, payment_arrival, similar_vtxes, fiat_amount } = trade;
    // What the bank has told of already isn't paid twice.
    const isKnown = payment_arrival || similar_vtxes.some(({ amount }) => new Big(amount).eq(fiat_amount));
    if (status !== 'paid' || before === 'paid' || !linked_account || isKnown) return;
    if (!buyer.played && !seller.played) return;
    clock.after(BOOKING_TAKES, () => {
      if (linked_account.consent)
        void bank(sandbox).send({ id: `payment-${trade.ref}`, ...rightReport(trade, clock.now()) });
    });
  });
};
