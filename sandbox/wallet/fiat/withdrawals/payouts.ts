/*
 * Lets users in one country pay out each other's withdrawals. A waiting withdrawal becomes a
 * private trade: its owner sells the wallet tokens, and whoever picks it sends the bank transfer
 * and receives the tokens plus a bonus. `handOver` in the withdrawal book passes the money to that
 * trade, and the trade's changes then move the withdrawal on or put it back to waiting. The
 * sandbox's own people fill both sides: some withdrawals wait from the start, and those of other
 * users are picked up after a while.
 */
import Big from 'big.js';
import { offer } from '@/features/p2p/offers/example';
import type { AwaitingFiatWithdrawal, PickedFiatWithdrawal } from '@/features/wallet/fiat/awaiting-withdrawals/records';
import { makeRandom } from '../../../core/random';
import { refuse } from '../../../core/refuse';
import { type SandboxFeature, signedIn } from '../../../core/sandbox';
import type { SandboxUser } from '../../../core/users';
import { serverSettings } from '../../../environment/settings';
import { marketPrices } from '../../../market';
import { offerBook } from '../../../p2p/offers/offerBook';
import { type Trade, tradeBook } from '../../../p2p/trades/tradeBook';
import { mayBePaidOut } from '../../../p2p/whoTrades';
import { holderName } from '../deposits/ownAccounts';
import { walletMoney } from '../money';
import { BANK_TRANSFER } from './payoutAccounts';
import { type Withdrawal, withdrawalBook } from './withdrawalBook';

/** The only market where users pay each other's money out. */
export const PAYOUT_COUNTRY = 'vn';
const money = walletMoney('VND');
const banks = ['Vietcombank', 'Techcombank', 'BIDV', 'VietinBank'];

/** What its traders want out of their wallets, in dollars. */
const DOLLARS = [8, 20, 45, 120];
/** What somebody gets for paying one out, as a part of it. */
const BONUS = 0.002;

/** How long a withdrawal waits until one of the neighbours pays it out. */
const WAIT = 10_000;

/** Withdrawals that wait until another user sends the money. Whoever does gets the same amount in their wallet. */
export const payouts: SandboxFeature = sandbox => {
  const { api, users, ledger, clock, options } = sandbox;
  const random = makeRandom(options.seed + 193); // its own chance: who pays here changes nothing elsewhere
  const market = marketPrices(sandbox);
  const offers = offerBook(sandbox);
  const trades = tradeBook(sandbox);
  const withdrawals = withdrawalBook(sandbox);
  const neighbours = users
    .all()
    .filter(({ played, record }) => played && record.country_code === PAYOUT_COUNTRY)
    .slice(0, DOLLARS.length);

  for (const [at, dollars] of DOLLARS.entries()) {
    // Starts again from the first neighbour if there are fewer than four; with three, the last
    // amount goes to the first one. It needs at least one neighbour.
    const owner = neighbours[at % neighbours.length] as SandboxUser;
    // Dollars divided by the dollar price of one unit, kept to two digits. At 0.00004 dollars, 45
    // dollars are 1125000, which becomes 1100000.
    const amount = new Big(dollars).div(market.fiatUsd(money.currency)).prec(2);
    // Rounded up to a whole unit: 1100000 gives 2200, and 1100 would give 3 instead of 2.2.
    const bonus = amount.times(BONUS).round(0, Big.roundUp);
    // Must come before `add`, which sets aside the amount and the bonus together.
    ledger.deposit(owner.id, money.token, amount.plus(bonus), { type: 'deposit' });
    const withdrawal_details = {
      payment_method: BANK_TRANSFER,
      bank_name: banks[at],
      bank_account_number: `0071000${owner.id}`,
      bank_account_name: holderName(owner),
    };
    // `add` does not call the listeners for waiting withdrawals, so no timer starts for these.
    withdrawals.add(
      owner,
      money,
      { status: 'awaiting', fiat_amount: amount.toFixed(), withdrawal_details },
      bonus.toFixed(),
    );
  }
  serverSettings(sandbox).bring({
    p2p_fiat_allow_user_pick_fiat_withdrawal_enabled_countries: { [PAYOUT_COUNTRY]: true },
  });

  // The list, the pick and the timer all ask this, because a withdrawal may be cancelled or taken
  // between two of them.
  const waits = ({ record, trade, owner }: Withdrawal) => record.status === 'awaiting' && !trade && mayBePaidOut(owner);

  api.get<{ Querystring: { up_to_fiat_amount?: string; currency?: string } }>(
    '/api/v1/fiat_withdrawals/awaiting',
    async (request): Promise<AwaitingFiatWithdrawal[]> => {
      const reader = signedIn(request);
      // Without a limit the list is empty, since no amount is 0 or less. The limit is compared
      // with the amount to send, without the bonus.
      const { up_to_fiat_amount = '0', currency = '' } = request.query;
      return withdrawals
        .all()
        .reverse()
        .filter(one => one.money.currency === currency.toUpperCase() && one.owner !== reader && waits(one))
        .filter(({ record }) => new Big(record.fiat_amount).lte(up_to_fiat_amount))
        .map(({ record: { id, fiat_amount, withdrawal_details }, bonus }) => ({
          ...{ id, fiat_amount, bonus_amount: bonus },
          bank_name: withdrawal_details.bank_name ?? '',
        }));
    },
  );

  api.post<{ Body: PickedFiatWithdrawal }>('/api/v1/fiat_withdrawals/awaiting', async request => {
    const reader = signedIn(request);
    const picked = withdrawals.all().find(({ record }) => record.id === request.body.id);
    if (!picked || picked.owner === reader || !waits(picked))
      return refuse('Someone else was faster. Choose another one.', 'Người khác đã nhanh hơn. Hãy chọn lệnh khác.');
    return { ref: payOut(picked, reader).ref };
  });

  /** The owner sells the tokens in their wallet, to this one person. Nobody sees the offer in the market. */
  const openTrade = ({ owner, record, bonus }: Withdrawal, buyer: SandboxUser) => {
    const { fiat_amount, withdrawal_details } = record;
    const { payment_method: _, ...payment_details } = withdrawal_details as Record<string, string>;
    const { bank_name = '' } = payment_details;
    // The buyer gets the bonus through the price: for 1100000 sent they receive 1102200 tokens, at
    // about 0.998 each. Minimum, maximum and total are equal, so the offer can only be taken
    // whole.
    const coin_amount = new Big(fiat_amount).plus(bonus).toFixed();
    const { record: shown } = offers.publish(owner, {
      record: offer({
        coin_currency: money.token,
        currency: money.currency,
        country_code: PAYOUT_COUNTRY,
        price: null,
        fixed_coin_price: new Big(fiat_amount).div(coin_amount).toFixed(),
        min_amount: coin_amount,
        max_amount: coin_amount,
        total_amount: coin_amount,
        bank_name,
        payment_info: [{ payment_method: 'local_bank', options: [{ bank_name }] }],
      }),
      payment_details,
      allow_user_level_from: 0,
      isPayout: true,
    });
    // The offer is needed just for opening this trade. It goes even if opening fails, and the
    // error travels on to `handOver`, which sets the money aside again.
    try {
      return trades.open(buyer, { offer_id: shown.id, coin_amount, fiat_amount, payment_details: {} });
    } finally {
      offers.withdraw(shown.id);
    }
  };
  function payOut(one: Withdrawal, buyer: SandboxUser): Trade {
    // The opening is passed as a function because `handOver` must first free the tokens that the
    // trade is to use.
    const trade = withdrawals.handOver(one, () => openTrade(one, buyer));
    trade.withdrawal = one.record;
    return trade;
  }

  /** Somebody in the neighbourhood always needs tokens. */
  withdrawals.onAwaiting(one => {
    // Withdrawals of the sandbox's own people are left for the other users to pick.
    if (one.owner.played) return;
    clock.after(WAIT, () => {
      // If a trade falls through and the withdrawal waits again, this listener runs again and
      // starts a new wait.
      if (waits(one)) payOut(one, random.pick(neighbours));
    });
  });

  trades.onChange(trade => {
    // Once `takeBack` has cut the link, later changes of the old trade find nothing here.
    const one = withdrawals.all().find(one => one.trade === trade);
    if (!one) return;
    // The tokens went through the trade, so nothing is held any more and `delivered` takes nothing
    // from the wallet a second time.
    if (trade.status === 'released') withdrawals.move(one, 'delivered');
    else if (trade.status === 'paid' || trade.status === 'disputed') withdrawals.move(one, 'processing');
    else if (!trade.isLocked) withdrawals.takeBack(one);
  });
};
