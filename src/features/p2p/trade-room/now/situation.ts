import { displayCurrency, formatFiatAmount } from '@/core/amounts';
import { closedForDeposit } from '@/features/wallet/dashboard/networks';
import { translate } from '@/i18n/translate';
import { paymentDeadline, pickingDeadline, sayingPaidDeadline } from '../model/deadlines';
import { cardOf } from '../model/giftCard';
import { getTradeQuantityReceive, getTradeQuantitySend, type TradeQuantity } from '../model/quantities';
import { getTradePhaseByTradeStatus, hasInvalidRecipient } from '../model/status';
import {
  displayedFor,
  isDepositClosed,
  isTradeBuyer,
  isTradeFiatTokenCurrency,
  isTradeMaker,
  lacksMoney,
  lacksMoneyToSell,
} from '../model/viewer';
import type { SimilarTransaction, TradeRole, TradeStatus, TradeWithRole } from '../records';

/** Somebody who reads this would lose their money by paying: one of the two can't go on with the trade. */
export const mustNotPay = ({ role, trade }: TradeWithRole) => role === 'buyer' && trade.is_payment_stopped === true;

/** The buyer still has to say whether they take part. Who brings a trade back has paid, and isn't asked again. */
export const isWaitingToBePicked = ({ trade }: TradeWithRole) =>
  trade.status === 'unpaid' &&
  trade.enable_picking_checkpoint === true &&
  !trade.is_payment_stopped &&
  !trade.is_reopened;

/** Until when the trade waits for the next step: to be accepted, or to be paid. */
export const nextDeadline = (one: TradeWithRole) =>
  isWaitingToBePicked(one) ? pickingDeadline(one) : paymentDeadline(one);

/** The same for the buyer on the trade's own page: where it was stopped, whoever has paid has to say so in time. */
export const buyerDeadline = (one: TradeWithRole) => (mustNotPay(one) ? sayingPaidDeadline(one) : nextDeadline(one));

/** What the texts about a trade speak of. */
export const factsOf = (one: TradeWithRole) => ({
  partner: one.partner.username,
  coin: displayedFor(one, one.trade.coin_currency),
  money: formatFiatAmount(one.trade.fiat_amount, one.trade.fiat_currency, { unitFormat: 'unit' }),
});

/** The seller's bank has reported the payment, and the coin is about to follow. */
export const hasArrived = ({ trade, payment_arrival: arrival }: TradeWithRole) =>
  trade.status === 'paid' && typeof arrival?.seconds_to_release === 'number';

const isBroughtBack = (one: TradeWithRole) =>
  one.trade.is_reopened === true && ['unpaid', 'picked'].includes(one.trade.status) && !one.trade.is_payment_stopped;

/** Only who has paid already brings a trade back: they must not read that they have to pay. */
export const hasComeBack = (one: TradeWithRole) => one.role === 'buyer' && isBroughtBack(one);

/** What has reached the seller's account without releasing the coin. */
export const unmatchedPayments = (one: TradeWithRole): SimilarTransaction[] => [
  ...(one.payment_arrival && !hasArrived(one) ? [one.payment_arrival] : []),
  ...(one.similar_vtxes ?? []),
];

/**
 * Once the buyer has paid, nobody has to do anything, unless the seller's bank has reported what only they can judge. A
 * trade that is over, or that the support team decides, waits for no bank: nobody may read there that they have to pay.
 */
export const waitsForBank = (one: TradeWithRole) =>
  one.releases_itself === true &&
  (['unpaid', 'picked'].includes(one.trade.status) ||
    (one.trade.status === 'paid' && unmatchedPayments(one).length === 0));

/**
 * A payment has come that may be the buyer's: whoever has sent it would pay twice if they were still asked for the money.
 * Until they accept the trade nobody asks them, and they have no button yet to say that they paid.
 */
export const mayHavePaid = (one: TradeWithRole) =>
  ['unpaid', 'picked'].includes(one.trade.status) &&
  !one.trade.is_payment_stopped &&
  !(one.role === 'buyer' && isWaitingToBePicked(one)) &&
  unmatchedPayments(one).length > 0;

/** The money may be sent already: nobody may read a demand for it, nor its seller that it is still to come. */
export const isUncertain = (one: TradeWithRole) => isBroughtBack(one) || mayHavePaid(one);

/** The same once the trade was cancelled: its buyer can bring it back. */
export const mayHavePaidLate = (one: TradeWithRole) =>
  one.role === 'buyer' &&
  ['cancelled', 'cancelled_automatically'].includes(one.trade.status) &&
  !one.trade.completed_from_dispute_status &&
  unmatchedPayments(one).length > 0;

/** What to do about a payment that only the seller can judge. */
function aboutUnmatched(one: TradeWithRole) {
  const { role, trade } = one;
  if (mayHavePaid(one)) return `trade_now_${role}_may_have_paid` as const;
  if (mayHavePaidLate(one)) return 'trade_now_buyer_paid_after_end';
  const isAsked = role === 'seller' && trade.status === 'paid' && !hasArrived(one);
  if (isAsked && unmatchedPayments(one).length > 0) return 'trade_now_seller_may_be_paid';
}

/** Where a trade stands, and where it makes a difference, how it came there. */
function stageOf(one: TradeWithRole) {
  const { status, completed_from_dispute_status: wasDecided, is_payment_stopped: isStopped } = one.trade;
  if (isStopped) return 'stopped';
  if (isWaitingToBePicked(one)) return 'pickable';
  if (hasArrived(one)) return 'arrived';
  if (hasInvalidRecipient(one.trade)) return 'cancelled'; // nobody was late
  if (waitsForBank(one)) return status === 'paid' ? 'paid_to_bank' : 'unpaid_to_bank';
  return wasDecided && (status === 'released' || status === 'cancelled') ? (`decided_${status}` as const) : status;
}

/** The withdrawal for which this trade came to nothing: its money is not free, but waits for somebody else. */
export const withdrawalAfter = ({ role, trade, fiat_token_withdrawal: withdrawal }: TradeWithRole) =>
  role === 'seller' && getTradePhaseByTradeStatus(trade.status) === 'cancelled' ? withdrawal : undefined;

/** For what a buyer wanted the coin: it doesn't stay in their wallet. */
export function purposeOf({ role, trade, investment_ref }: TradeWithRole) {
  if (role !== 'buyer') return undefined;
  if (trade.tradable_ref) return 'shop';
  return investment_ref ? 'investment' : undefined;
}

/** What happens next and who has to act, in the words of the person who reads it. */
export function whatHappensNext(one: TradeWithRole) {
  if (!getTradePhaseByTradeStatus(one.trade.status)) return undefined; // a status that this app does not know yet
  if (withdrawalAfter(one)) return translate('trade_now_withdrawer_unpaid');
  if (one.role === 'seller' && one.fiat_token_withdrawal && one.trade.is_payment_stopped)
    return translate('trade_now_withdrawer_stopped', factsOf(one));
  const purpose = one.trade.status === 'released' && purposeOf(one);
  if (purpose) return translate(`trade_now_buyer_released_for_${purpose}`, factsOf(one));
  const ofUnmatched = aboutUnmatched(one);
  if (ofUnmatched) return translate(ofUnmatched, factsOf(one));
  if (hasComeBack(one) && cardOf(one.trade)) return translate('trade_now_buyer_card_reopened');
  if (isBroughtBack(one)) return translate(`trade_now_${one.role}_reopened`, factsOf(one));
  // Nobody shows them where to pay: their wallet does it.
  if (one.role === 'buyer' && one.trade.status === 'awaiting' && one.trade.use_fiat_deposit)
    return translate('trade_now_buyer_awaiting_from_wallet', factsOf(one));
  if (isDepositClosed(one)) {
    const { coin_currency, fiat_currency } = one.trade;
    const closed = lacksMoney(one)
      ? displayCurrency(fiat_currency)
      : closedForDeposit(coin_currency, one.coin_deposit_layer);
    return translate('deposit_closed', { coin: closed });
  }
  if (lacksMoneyToSell(one)) return translate('trade_please_deposit', { CURRENCY: factsOf(one).coin });
  // Money has no address in a trade: it comes from a bank into the wallet.
  if (one.role === 'seller' && one.trade.status === 'aborted' && isTradeFiatTokenCurrency(one))
    return translate('trade_now_buyer_aborted_fiat');
  const card = cardOf(one.trade);
  const ofCard = card && aboutCards[one.role][stageOf(one)];
  if (ofCard) return translate(ofCard, { ...factsOf(one), card });
  return translate(`trade_now_${one.role}_${stageOf(one)}`, factsOf(one));
}

type CardText =
  | 'trade_now_buyer_card'
  | 'trade_now_buyer_card_pickable'
  | 'trade_now_buyer_card_given'
  | 'trade_now_seller_card'
  | 'trade_now_seller_card_given'
  | 'trade_now_seller_card_released';

/** A gift card is paid with its code: there is no account, and no bank to look at. */
const aboutCards: Record<TradeRole, Partial<Record<string, CardText>>> = {
  buyer: {
    pickable: 'trade_now_buyer_card_pickable',
    unpaid: 'trade_now_buyer_card',
    picked: 'trade_now_buyer_card',
    paid: 'trade_now_buyer_card_given',
  },
  seller: {
    pickable: 'trade_now_seller_card',
    unpaid: 'trade_now_seller_card',
    picked: 'trade_now_seller_card',
    paid: 'trade_now_seller_card_given',
    released: 'trade_now_seller_card_released',
  },
};

type Untitled = 'awaiting' | 'aborted' | 'awaiting_fiat' | 'aborted_fiat';
const untitled: TradeStatus[] = ['awaiting', 'aborted', 'awaiting_fiat', 'aborted_fiat'];

/** The title where the trade's screen has none of its own. */
export const titleOfStatus = (one: TradeWithRole) =>
  untitled.includes(one.trade.status)
    ? translate(`trade_title_${one.role}_${one.trade.status as Untitled}`, factsOf(one))
    : '';

/** What this person has to do or to leave, where the title of the status doesn't say it. */
export function titleOfTask(one: TradeWithRole) {
  if (mustNotPay(one)) return translate('trade_title_buyer_stopped');
  // Above "you can't deposit it right now" nobody should read "Deposit it".
  if (isDepositClosed(one)) return translate(lacksMoney(one) ? 'statusAwaitingFiat' : 'statusAwaiting');
  if (lacksMoneyToSell(one)) return translate('trade_title_buyer_awaiting_fiat');
  if (one.trade.is_payment_stopped) return translate('trade_status_stopped');
  if (hasArrived(one)) return translate('trade_title_arrived');
  if (waitsForBank(one) && one.trade.status === 'paid') return translate('trade_title_paid_to_bank');
  // Above "don't pay again" nobody should read "Send the money", nor "Waiting for payment" above "may have paid already".
  if (isUncertain(one)) return translate('payment');
  // To a seller who has to look for the money, nobody else is "checking the payment".
  if (one.role === 'buyer' || one.trade.status !== 'paid') return '';
  return translate(cardOf(one.trade) ? 'trade_title_seller_card_given' : 'trade_title_seller_paid');
}

/**
 * Whether the money or the coin is what this person thinks of now; neither when the trade came to nothing. What somebody
 * has to add first depends on their wallet, see `useAmountThatMatters`.
 */
const whatMatters: Record<TradeRole, Partial<Record<TradeStatus, 'money' | 'coin'>>> = {
  buyer: {
    awaiting: 'coin',
    unpaid: 'money',
    picked: 'money',
    paid: 'coin',
    disputed: 'coin',
    released: 'coin',
  },
  seller: {
    awaiting_fiat: 'money',
    unpaid: 'money',
    picked: 'money',
    paid: 'money',
    disputed: 'money',
    released: 'money',
  },
};

export function amountThatMatters(one: TradeWithRole): TradeQuantity | undefined {
  const what = whatMatters[one.role][one.trade.status];
  if (!what || one.trade.is_payment_stopped) return undefined;
  const isBuyer = isTradeBuyer(one);
  return (what === 'money') === isBuyer
    ? getTradeQuantitySend(isBuyer, isTradeMaker(one), isTradeFiatTokenCurrency(one), one.trade)
    : getTradeQuantityReceive(isBuyer, one.trade);
}
