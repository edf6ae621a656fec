import Big from 'big.js';
import type { PaymentChoice } from '@/features/merchant/payment/records';
import { luckyDraws } from '../../campaigns/luckyDraws';
import { refuse } from '../../core/refuse';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { tradeBook } from '../../p2p/trades/tradeBook';
import { amountOf } from '../../swap/coins';
import { makers } from '../../swap/makers';
import { priceHasChanged } from '../../swap/orders/keepsPromise';
import { shopList } from '../shops/shopList';
import { CASHBACK, isFirstTrade } from './cashback';
import { type Charge, isWaiting, payingCoin } from './charge';
import { chargeList } from './chargeList';
import { chargeQuotes } from './quotes';

/** Under which the changes of balances are found. */
const CAUSE = 'merchant_charge';

/** In ms. */
const DAY = 86_400_000;

const hasReceived = ({ facts }: Charge) => Number(facts.received_coin_amount) > 0;

/** How a charge is paid: from the moment when the money is there, each of its two people has all of it or nothing. */
export const chargeCourse = service(sandbox => {
  const { clock, ledger } = sandbox;
  const draws = luckyDraws(sandbox);
  const charges = chargeList(sandbox);
  const quotes = chargeQuotes(sandbox);
  const { take, pay } = makers(sandbox);

  /** Somebody's first payment wins in the draw, and then each third: whoever has won reads that they can win again. */
  function giveGift(payer: SandboxUser) {
    if (charges.ofPayer(payer).filter(({ facts }) => facts.status === 'completed').length % 3 !== 1) return;
    clock.after(2000, () => draws.tell(payer, 'merchant_charge', 'coin_gift'));
  }

  /** The merchant gets the charge's coin, whatever it was paid with; bought coin goes on to where they want it. */
  function handOver({ facts, merchant, payer }: Charge, coin: string, amount: Big) {
    if (!payer) return;
    const cause = { type: CAUSE, ref: facts.ref };
    if (coin === facts.coin_currency) ledger.settle(payer.id, merchant.id, coin, amount, cause);
    else {
      take(payer.id, coin, amount, cause);
      pay(merchant.id, facts.coin_currency, new Big(facts.coin_amount), cause);
    }
    if (facts.coin_address && facts.payment_method === 'buy_coin')
      ledger.withdraw(merchant.id, facts.coin_currency, facts.coin_amount, { type: 'coin_withdrawal', ref: facts.ref });
  }

  /** Takes what the charge costs out of the payer's wallet; refused if that is not enough. */
  function collect(charge: Charge, choice: Partial<Charge['facts']>) {
    const { payer, facts } = charge;
    const coin = choice.payment_coin_currency ?? payingCoin(charge);
    const amount = new Big(quotes.amounts(charge)[coin] ?? facts.coin_amount);
    const price = choice.payment_method ? amount : quotes.needed(charge);
    if (!payer) return;
    ledger.freeze(payer.id, coin, price, { type: CAUSE, ref: facts.ref });
    charges.change(charge, { ...choice, coin_sent: price.toFixed(), status: 'pre_processing' });
    clock.after(1000, () => charges.change(charge, { status: 'processing' }));
    clock.after(3000, () => {
      handOver(charge, coin, price);
      charges.change(charge, { status: 'completed' });
      giveGift(payer);
    });
  }

  /**
   * What came in for a charge pays it as soon as that is enough. Until then it is the payer's: what they have spent of it
   * doesn't count any more, or both people would read that nothing is missing.
   */
  function count(charge: Charge, came: Big) {
    const { payer, facts } = charge;
    const left = payer ? ledger.available(payer.id, payingCoin(charge)) : came;
    const received = isWaiting(charge) && left.lt(came) ? left : came;
    const news = { received_coin_amount: received.toFixed() };
    if (isWaiting(charge) && received.gte(quotes.needed(charge))) collect(charge, news);
    else if (news.received_coin_amount !== facts.received_coin_amount) charges.change(charge, news);
  }
  const countAgain = (charge: Charge) => count(charge, new Big(charge.facts.received_coin_amount));

  /** With a new price the same coin can be enough. */
  function countAtNewPrice(charge: Charge) {
    if (!isWaiting(charge) || payingCoin(charge) === charge.facts.coin_currency) return;
    clock.after(quotes.secondsLeft(charge) * 1000, () => {
      if (!isWaiting(charge) || !hasReceived(charge)) return;
      countAgain(charge);
      countAtNewPrice(charge);
    });
  }

  /** Coin has come in for a charge. It stays in the payer's wallet until it is enough, and for good if it comes too late. */
  function receive(charge: Charge, amount: Big.BigSource) {
    const isFirst = !hasReceived(charge);
    count(charge, new Big(charge.facts.received_coin_amount).plus(amount));
    if (isFirst) countAtNewPrice(charge);
  }

  /** Of what was cancelled only what its payer had on the way counts: no deposit of another day, nor more than it cost. */
  const isExpected = (charge: Charge) =>
    isWaiting(charge) ||
    (charge.facts.status === 'cancelled' &&
      clock.now() < charge.deadline + DAY &&
      quotes.needed(charge).gt(charge.facts.received_coin_amount));

  ledger.onChange(({ userId, currency, amount, type, ref }) => {
    const isSpent = new Big(amount).lt(0);
    if (type !== 'deposit' && !isSpent) return;
    const paidWith = charges.all().filter(charge => charge.payer?.id === userId && payingCoin(charge) === currency);
    if (isSpent) {
      const isOther = ({ facts }: Charge) => type !== CAUSE || ref !== facts.ref;
      return paidWith.filter(charge => isWaiting(charge) && hasReceived(charge) && isOther(charge)).forEach(countAgain);
    }
    const sentFor = paidWith.filter(charge => charge.facts.payment_method === 'deposit_coin' && isExpected(charge));
    const charge = sentFor.find(isWaiting) ?? sentFor[0];
    if (charge) receive(charge, amount);
  });
  tradeBook(sandbox).onChange((trade, before) => {
    const charge = trade.tradable_ref && charges.all().find(({ facts }) => facts.ref === trade.tradable_ref);
    if (!charge || charge.payer !== trade.buyer) return;
    const isBought = trade.status === 'released' && before !== 'released';
    if (isBought && isFirstTrade(sandbox, trade.buyer, trade)) {
      const { amount, coin } = CASHBACK;
      pay(trade.buyer.id, coin, new Big(amount), { type: 'coin_gift', ref: trade.ref });
    }
    // Who has chosen another way meanwhile just owns the coin.
    if (isBought && charge.facts.payment_method === 'buy_coin') receive(charge, trade.buyer_receiving_coin_amount);
    else charges.change(charge);
    if (charge.facts.status === 'confirmed' && !trade.isLocked) charges.cancel(charge);
  });

  return {
    receive,
    /** `approve` is asked last, and can still refuse it. */
    pay(charge: Charge, wanted: PaymentChoice, approve: () => void) {
      const { payment_method, payment_coin_currency, payment_coin_amount: confirmed } = wanted;
      if (!isWaiting(charge)) refuse("This payment isn't open any more.", 'Khoản thanh toán này không còn mở.');
      const { preferred_payment_options: ways } = shopList(sandbox).of(charge.merchant);
      if (ways.length > 0 && !ways.includes(payment_method))
        refuse("This shop doesn't take this way to pay.", 'Cửa hàng này không nhận cách thanh toán này.');
      const coin = payment_method === 'buy_coin' ? charge.facts.coin_currency : payment_coin_currency;
      const price = quotes.amounts(charge)[coin];
      if (!price) return refuse("You can't pay with this coin.", 'Không thể trả bằng coin này.');
      const choice = { payment_method, payment_coin_currency: coin };
      const isFromWallet = payment_method === 'vantorix_coin_wallet';
      if (isFromWallet && amountOf(confirmed, coin).lt(price)) refuse(priceHasChanged, undefined, 'price_changed');
      approve();
      if (isFromWallet) collect(charge, choice);
      else charges.change(charge, { ...choice, received_coin_amount: '0' });
      if (charge.till) charge.till = 'taken';
    },
    /** The payer wants to pay in another way. What has come in is in the wallet. */
    resetMethod(charge: Charge) {
      if (isWaiting(charge))
        charges.change(charge, { payment_method: null, payment_coin_currency: null, received_coin_amount: '0' });
    },
  };
});
