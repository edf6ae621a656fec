/*
 * Turns a stored trade into the record that the trade room reads, for one of its two people. The
 * reader's role decides what is filled in and what is null, and the clock turns stored times into
 * seconds left. Arrived payments are rebuilt field by field, so that the sender's name goes to the
 * seller alone. Nothing is changed in the trade, and since the seconds hold only for the moment of
 * the call, each answer has to be built anew.
 */
import Big from 'big.js';
import { isSameName } from '@/core/payment-accounts/isSameName';
import type { TradeRole, TradeWithRole } from '@/features/p2p/trade-room/records';
import type { Sandbox } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { depositLayer } from '../../wallet/depositAddress';
import { holderName } from '../../wallet/fiat/deposits/ownAccounts';
import { placeIn } from '../placeIn';
import { isStopped } from '../whoTrades';
import { type Arrival, isPaidFromWallet, partnerOf, roleOf, type Trade, tradeBook } from './tradeBook';
import { wayToPay } from './wayToPay';

/** "2026/03/01 09:30:00 +0000" */
const dateTime = (at: number) =>
  `${new Date(at).toISOString().slice(0, 19).replaceAll('-', '/').replace('T', ' ')} +0000`;

/** From whose account it came is between the seller and their bank. Sellers know buyers by their usernames alone. */
const seenBy = (
  role: TradeRole,
  buyer: SandboxUser,
  { amount, currency, description, arrived_at_timestamp, sender_name = '' }: Arrival,
): Arrival => ({
  ...{ amount, currency, description, arrived_at_timestamp },
  ...(role === 'seller' && { sender_name, is_other_sender: !isSameName(sender_name, holderName(buyer)) }),
});

/** A trade as one of its two people sees it at this moment. */
export function shownTo(trade: Trade, reader: SandboxUser, sandbox: Sandbox): TradeWithRole {
  const { clock } = sandbox;
  const { offer_data, buyer, seller, delivery, picking, status, withdrawal } = trade;
  const role = roleOf(trade, reader);
  // Feedback is stored under the role of its author, so the reader finds what was said about them
  // under the other role.
  const other = role === 'buyer' ? 'seller' : 'buyer';
  // Rounds up and never goes below zero: 1500 ms left gives 2 seconds, and a time that has passed
  // gives 0. A missing time counts as 0, which has long passed too.
  const secondsTo = (at = 0) => Math.max(0, Math.ceil((at - clock.now()) / 1000));
  const coin = offer_data.coin_currency;
  const fromWallet = isPaidFromWallet(trade);
  const onTop = new Big(trade.buyer_receiving_coin_amount).minus(trade.fiat_amount);
  // The difference means something only where the coin is the token of the trade's own currency,
  // such as vndk for VND. If the buyer receives 101000 vndk for 100000 VND, 1000 are on top. For
  // another coin it would subtract money from coins, so it is left unused.
  const isOnTop = coin === `${offer_data.currency.toLowerCase()}k` && onTop.gt(0);

  const way = wayToPay(offer_data, trade.payment_details);
  // One stopped person is enough, whether buyer or seller, but only before the payment is marked.
  // From paid on, the trade is shown as usual.
  const isPaymentStopped = ['unpaid', 'picked'].includes(status) && [buyer, seller].some(isStopped);
  // Only the buyer loses sight of the account and the memo, as it is the buyer who would send
  // money there. The seller still sees both.
  const hidesAccount = isPaymentStopped && role === 'buyer';

  // Without this the arrival carries null instead of a countdown, because no release is coming by
  // itself.
  const releases_itself = tradeBook(sandbox).releasesItself(trade);
  const { payment_arrival: arrival } = trade;

  // Some fields belong to one role: investment_ref and tradable_ref to the buyer,
  // fiat_withdrawal_details to the seller, and the deposit address to a seller whose trade is
  // awaiting coins. Others get null on the other side, not an error. In contrast,
  // seconds_since_paid and supported_fiat_point are left out entirely when they don't apply, so
  // readers must expect the key to be absent.
  return {
    role,
    ref: trade.ref,
    partner: { username: partnerOf(trade, reader).record.username },
    payment_method: way.payment_method,
    payment_details: hidesAccount ? null : placeIn(trade.payment_details),
    banking_memo: hidesAccount ? undefined : trade.ref,
    releases_itself,
    payment_arrival: arrival && {
      ...seenBy(role, buyer, arrival),
      seconds_to_release: releases_itself ? secondsTo(arrival.release_at) : null,
    },
    similar_vtxes: trade.similar_vtxes.map(one => seenBy(role, buyer, one)),
    can_be_picked: picking && status === 'unpaid' && role === 'buyer' && !isPaymentStopped,
    use_fiat_deposit: fromWallet,
    fiat_applicable: fromWallet,
    coin_currency: coin,
    investment_ref: role === 'buyer' ? trade.investment_ref : null,
    coin_deposit_address: status === 'awaiting' && role === 'seller' ? trade.deposit_address : null,
    coin_deposit_layer: depositLayer(coin),
    coin_withdrawal: delivery && {
      external: true,
      has_operation: true,
      status: delivery.isSent ? 'processed' : 'scheduled',
      coin_address: delivery.address,
      coin_currency: coin,
      seconds_to_scheduled: secondsTo(delivery.at),
    },
    fiat_token_withdrawal: withdrawal && { ...withdrawal },
    fiat_withdrawal_details: role === 'seller' && withdrawal ? { ...withdrawal } : null,
    trade: {
      id: trade.id,
      ref: trade.ref,
      tradable_ref: role === 'buyer' ? trade.tradable_ref : null,
      status,
      coin_currency: coin,
      currency: offer_data.currency,
      fiat_currency: offer_data.currency,
      coin_amount: trade.coin_amount,
      fiat_amount: trade.fiat_amount,
      seller_sending_coin_amount: trade.seller_sending_coin_amount,
      seller_sending_coin_amount_with_deposit_fee: trade.seller_sending_coin_amount,
      seller_sending_coin_amount_without_tax: trade.seller_sending_coin_amount,
      buyer_receiving_coin_amount: trade.buyer_receiving_coin_amount,
      tds_deduction_coin_amount: trade.tds_deduction_coin_amount,
      tds_deduction_fiat_amount: trade.tds_deduction_fiat_amount,
      taker_side: trade.taker === 'buyer' ? 'buy' : 'sell',
      offer_data,
      seller_username: seller.record.username,
      buyer_username: buyer.record.username,
      is_seller_banned: isStopped(seller),
      is_payment_stopped: isPaymentStopped,
      is_reopened: Boolean(trade.reopened),
      payment_seconds_to_deadline: secondsTo(trade.deadline),
      enable_picking_checkpoint: picking,
      picking_seconds_to_deadline: picking && status === 'unpaid' ? secondsTo(trade.deadline) : 0,
      created_at: new Date(trade.created_at).toISOString(),
      paid_at: trade.paid_at ? dateTime(trade.paid_at) : null,
      ...(trade.paid_at && { seconds_since_paid: Math.floor((clock.now() - trade.paid_at) / 1000) }),
      released_at: trade.released_at ? new Date(trade.released_at).toISOString() : null,
      cancel_reason: trade.cancel_reason,
      completed_from_dispute_status: trade.decision ?? null,
      remaining_reminds: trade.reminds[role],
      is_reported: trade.reportedBy.has(role),
      is_followed: trade.followedBy.has(reader.id),
      gift_card_type: way.gift_card_type ?? null,
      payment_receipt_details: trade.proof_url ? { proof_url: trade.proof_url } : null,
      ...(isOnTop && { supported_fiat_point: onTop.toFixed() }),
      use_fiat_deposit: fromWallet,
      is_fiat_token_trade: coin === `${offer_data.currency.toLowerCase()}k`,
      source_data: { from_bank_name: trade.from_bank_name },
      feedback: trade.feedback[other],
    },
  };
}
