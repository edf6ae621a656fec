import Big from 'big.js';
import type { MerchantCharge } from '@/features/merchant/payment/records';
import { said } from '../../core/languages';
import { makeRandom } from '../../core/random';
import { refuse } from '../../core/refuse';
import { Refusal } from '../../core/sandbox';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { coinSettings } from '../../environment/coins';
import { marketPrices } from '../../market';
import { tradeBook } from '../../p2p/trades/tradeBook';
import { shownTo } from '../../p2p/trades/views';
import { decimalsOf } from '../../swap/coins';
import { networksOf, ownAddresses } from '../../wallet/ownAddresses';
import { registrations } from '../registration/registrations';
import { shopList } from '../shops/shopList';
import { CASHBACK, isFirstTrade } from './cashback';
import { type Charge, isWaiting, type NewCharge } from './charge';
import { partnerOffers } from './partnerOffers';
import { chargeQuotes } from './quotes';

/** How long a charge usually waits for its money, in ms. */
const PATIENCE = 900_000;

/** What the network takes when the coin goes on to an address outside. */
const networkFee = ({ coin_currency, coin_layer }: Charge['facts']) =>
  coinSettings.withdraw_fees?.[`${coin_currency}_${coin_layer}`] ?? 0;

const notFound = () => new Refusal(404, said("We can't find this payment.", 'Không tìm thấy khoản thanh toán này.'));

/** Every charge that there is or was: of tills, checkouts, products and invoices. */
export const chargeList = service(sandbox => {
  const { clock, rooms, options } = sandbox;
  // Chance of its own: a payment changes nothing on the market.
  const random = makeRandom(options.seed + 19);
  const market = marketPrices(sandbox);
  const shops = shopList(sandbox);
  const quotes = chargeQuotes(sandbox);
  const all: Charge[] = [];
  const listeners: ((charge: Charge) => void)[] = [];

  const addressesOf = (payer: SandboxUser, coins: string[]) =>
    Object.fromEntries(
      coins.flatMap(coin =>
        ownAddresses(sandbox)
          .of(payer, coin)
          .map(({ type, address }) => [networksOf(coin).length > 1 ? `${coin}_${type}` : coin, address]),
      ),
    );

  /** The last one that was opened for it. */
  const tradeFor = ({ payer, facts }: Charge) =>
    payer &&
    tradeBook(sandbox)
      .of(payer)
      .find(({ tradable_ref }) => tradable_ref === facts.ref);

  /** As everybody may see it. */
  function read(charge: Charge): MerchantCharge {
    const { facts, merchant, payer, deadline } = charge;
    const shop = shops.of(merchant);
    return {
      ...facts,
      equivalent_coin_amounts: quotes.amounts(charge),
      equivalent_coin_amounts_recalculation_remaining_seconds: quotes.secondsLeft(charge),
      deadline_remaining_seconds: isWaiting(charge) ? Math.max(0, Math.ceil((deadline - clock.now()) / 1000)) : 0,
      coin_withdrawal_fee: facts.coin_address ? String(networkFee(facts)) : null,
      merchant_name: shop.name,
      merchant_logo_url: shop.logo_url,
      merchant_verified: registrations(sandbox).last(merchant)?.status === 'approved',
      payer_username: payer?.record.username ?? charge.addressee ?? null,
      preferred_payment_options: shop.preferred_payment_options,
    };
  }

  /** As its payer sees it: how they get the coin is nobody else's business. */
  const readOwn = (charge: Charge): MerchantCharge => {
    const trade = tradeFor(charge);
    return {
      ...read(charge),
      deposit_addresses: charge.payer && addressesOf(charge.payer, Object.keys(quotes.amounts(charge))),
      trade_with_role: trade && charge.payer ? shownTo(trade, charge.payer, sandbox) : null,
      buy_coin_partners: partnerOffers(market, charge),
      promo_cashback_coin_amount: charge.payer && isFirstTrade(sandbox, charge.payer) ? CASHBACK.amount : null,
      promo_cashback_coin_currency: CASHBACK.coin,
    };
  };

  /** Both people follow the charge, and the lists in which it stands. */
  function change(charge: Charge, facts: Partial<Charge['facts']> = {}) {
    Object.assign(charge.facts, facts);
    for (const person of [charge.payer, charge.merchant])
      if (person) {
        const news = { merchant_charge: person === charge.payer ? readOwn(charge) : read(charge) };
        rooms.send(`${person.id}:merchant_charge_${charge.facts.ref}`, 'updated', news);
        rooms.send(`${person.id}:merchant_charges`, 'updated', news);
      }
    for (const listener of listeners) listener(charge);
  }

  const cancel = (charge: Charge) => {
    if (isWaiting(charge)) change(charge, { status: 'cancelled' });
  };

  return {
    read,
    readOwn,
    change,
    cancel,
    onChange: (listener: (charge: Charge) => void) => void listeners.push(listener),
    /** Newest first, like the two lists below. */
    all: () => [...all].reverse(),
    ofPayer: (user: SandboxUser) => all.filter(({ payer }) => payer === user).reverse(),
    ofMerchant: (user: SandboxUser) => all.filter(({ merchant }) => merchant === user).reverse(),

    /** For anybody who has its address. */
    find(ref: string) {
      const found = all.find(({ facts }) => facts.ref === ref);
      if (!found) throw notFound();
      return found;
    },
    /**
     * For its payer, also one who became a user to pay an invoice. What a till asks for belongs to whoever begins to pay
     * it: others may have scanned it by mistake.
     */
    own(user: SandboxUser, ref: string) {
      const charge = this.find(ref);
      if (charge.merchant === user)
        refuse(
          "This payment comes to you: you can't make it yourself.",
          'Đây là khoản bạn nhận: bạn không thể tự trả.',
        );
      if (charge.payer === user) return charge;
      if (charge.till === 'taken')
        refuse(
          'Somebody else is paying this. Ask the shop for a new code.',
          'Người khác đang trả khoản này. Hãy nhờ cửa hàng tạo mã mới.',
        );
      const isAddressee = !charge.payer && charge.addressee?.toLowerCase() === user.record.email.toLowerCase();
      if (!charge.till && !isAddressee) throw notFound();
      charge.payer = user;
      change(charge);
      return charge;
    },

    /** Asks somebody for money: for so much coin, or for coin worth `fiat_amount`. A past one is given its end as well. */
    make({ merchant, payer, addressee, patience = PATIENCE, ...wanted }: NewCharge) {
      const coin = wanted.coin_currency ?? 'usdt';
      const { fiat_amount, fiat_currency, coin_amount, cancelled_or_completed_redirect_url: back } = wanted;
      const amount = fiat_currency
        ? market
            .fiatUsd(fiat_currency.toUpperCase())
            .times(fiat_amount ?? 0)
            .div(market.usd(coin))
            .round(decimalsOf(coin), Big.roundUp)
        : new Big(coin_amount ?? 0);
      if (amount.lte(0)) refuse('Enter an amount.', 'Vui lòng nhập số tiền.');
      if (back && !/^https?:\/\//i.test(back))
        refuse('The address to return to must be a web address.', 'Địa chỉ quay lại phải là một trang web.');
      const charge: Charge = {
        merchant,
        payer,
        addressee,
        till: payer || addressee ? undefined : 'free',
        deadline: clock.now() + patience,
        facts: {
          id: all.length + 1,
          ref: random.code(10),
          category: 'charge',
          status: 'pending',
          payment_method: null,
          payment_coin_currency: null,
          received_coin_amount: '0',
          coin_sent: null,
          created_at_timestamp: clock.seconds(),
          ...wanted,
          coin_currency: coin,
          coin_amount: amount.toFixed(),
          price_type: fiat_currency ? 'fiat' : 'coin',
        },
      };
      all.push(charge);
      clock.after(patience, () => {
        // Who buys the coin right now began in time.
        if (isWaiting(charge) && tradeFor(charge)?.isLocked) change(charge, { status: 'confirmed' });
        else cancel(charge);
      });
      change(charge);
      return charge;
    },
  };
});
