/*
 * Registers the operator's switches for trades, which act on a trade without the rights of either
 * of its people. The simple ones map the present status to a new one and go through `trades.move`:
 * the checks of `command` don't apply, yet coin and money are settled as usual. The others take an
 * offer, bring in what a trade waits for, ask the buyer to accept first, or send released coin
 * outside.
 */
import type { TradeStatus } from '@/features/p2p/trade-room/records';
import { refuse } from '../../core/refuse';
import type { Sandbox } from '../../core/sandbox';
import { arrivedCoins } from '../../wallet/arrivedCoins';
import { offerBook } from '../offers/offerBook';
import { rules, whenLate } from './rules';
import type { Trade, TradeBook } from './tradeBook';

/** The next step of a trade on the usual way. */
const next: Partial<Record<TradeStatus, TradeStatus>> = {
  awaiting: 'unpaid',
  awaiting_fiat: 'released',
  unpaid: 'paid',
  picked: 'paid',
  paid: 'released',
  disputed: 'released',
};

/** What the operator can do to trades. An empty ref is the trade that was opened last. */
export function tradeSwitches(sandbox: Sandbox, trades: TradeBook) {
  const { operator, clock, ledger, users } = sandbox;
  const offers = offerBook(sandbox);
  const { receive } = arrivedCoins(sandbox);
  // `all` has the newest trade first. When there is no trade yet, `named` runs without a ref and
  // fails as it does for an unknown one.
  const chosen = (ref?: string) => (ref ? trades.named(ref) : (trades.all()[0] ?? trades.named()));
  const add = (name: string, label: string, run: (trade: Trade) => TradeStatus | undefined) =>
    operator.add({
      name,
      group: 'Trades',
      label,
      fields: { ref: '' },
      run({ ref }) {
        const trade = chosen(ref);
        const status = run(trade);
        // No status means that the switch doesn't fit the trade as it stands. Refusing before
        // `move` leaves coin, deadline and listeners untouched.
        if (!status) refuse(`The trade is ${trade.status}`);
        trades.move(trade, status);
        return { ref: trade.ref, status };
      },
    });

  add('advance-trade', 'Take a trade one step further', ({ status }) => next[status]);
  add('pay-trade', 'Mark a trade as paid', ({ status }) => (next[status] === 'paid' ? 'paid' : undefined));
  // Any status with a next step will do, even `awaiting`: there `settle` freezes the seller's coin
  // first and then hands it over.
  add('release-trade', 'Release the coin of a trade', ({ status }) => (next[status] ? 'released' : undefined));
  add('cancel-trade', 'Cancel a trade', ({ status }) => rules.cancel.buyer?.[status]);
  add('dispute-trade', 'Put a trade into dispute', ({ status }) => (next[status] ? 'disputed' : undefined));
  // The timer of the old status still fires later, but finds another status and does nothing.
  add('expire-trade', 'Let the time of a trade run out', ({ status }) => whenLate[status]);

  operator.add(
    {
      name: 'take-offer',
      group: 'Trades',
      label: "Let one of the sandbox's traders take an offer, for its smallest amount",
      fields: { id: '1001', username: 'minhanh' },
      run({ id, username }) {
        const { record } = offers.byId(id ?? '');
        // Needed when the offer buys coin, because the taker is then the seller and has to name an
        // account. For an offer that sells, `drawUp` ignores these bank details.
        const payment_details = { bank_name: record.bank_name, bank_account_number: '00710012345' };
        const request = { offer_id: record.id, coin_amount: record.min_amount, fiat_amount: 0, payment_details };
        return { ref: trades.open(users.named(username), request).ref };
      },
    },
    {
      name: 'deposit-for-trade',
      group: 'Trades',
      label: 'Let the coin or money arrive that a trade waits for',
      fields: { ref: '' },
      run({ ref }) {
        const trade = chosen(ref);
        const { seller, buyer, offer_data, status } = trade;
        if (status === 'awaiting') {
          const { coin_currency: coin } = offer_data;
          receive(seller, { coin, amount: trade.seller_sending_coin_amount, address: trade.deposit_address });
        } else if (status === 'awaiting_fiat') {
          // The type must not be `trade`: the ledger listener in `tradeBook` skips such changes,
          // and the trade would go on waiting.
          const cause = { type: 'deposit', ref: trade.ref };
          ledger.deposit(buyer.id, `${offer_data.currency.toLowerCase()}k`, trade.fiat_amount, cause);
        } else refuse(`The trade is ${status}`);
      },
    },
    {
      name: 'picking',
      group: 'Trades',
      label: 'Ask the buyer of a trade to accept it first',
      fields: { ref: '' },
      run({ ref }) {
        const trade = chosen(ref);
        // Set before the move, because `timeFor` reads it there: the buyer gets 5 minutes instead
        // of the offer's time to pay.
        trade.picking = true;
        trades.move(trade, 'unpaid');
      },
    },
    {
      name: 'deliver-coin',
      group: 'Trades',
      label: 'Send the coin of a released trade to an address outside, after a while',
      fields: { ref: '', address: 'bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq', seconds: '30' },
      run({ ref, address = '', seconds }) {
        const trade = chosen(ref);
        if (trade.status !== 'released') refuse(`The trade is ${trade.status}`);
        const wait = Number(seconds) * 1000;
        const cause = { type: 'coin_withdrawal', ref: trade.ref };
        ledger.withdraw(trade.buyer.id, trade.offer_data.coin_currency, trade.buyer_receiving_coin_amount, cause);
        trade.delivery = { address, at: clock.now() + wait, isSent: false };
        trades.changed(trade);
        clock.after(wait, () => {
          // `at` was the expected time until now; from here on it is the time of sending. The
          // status stays the same, so `tradeNews` says nothing.
          trade.delivery = { address, at: clock.now(), isSent: true };
          trades.changed(trade);
        });
      },
    },
  );
}
