/*
 * Lets one user pay out another's bank withdrawal and get wallet tokens for it. At the start it
 * makes four withdrawals, spread over the played users of one country, and funds their wallets.
 * Listing shows those that still wait; picking one publishes an offer of its owner, opens a trade
 * on it for the picker and takes the offer back. The trade is kept on the withdrawal, and its
 * status alone decides from then on whether the withdrawal waits.
 */
import Big from 'big.js';
import { offer } from '@/p2p/offers/example';
import type { AwaitingFiatWithdrawal, PickedFiatWithdrawal } from '@/wallet/fiat/awaiting-withdrawals/records';
import { said } from '../core/languages';
import { Refusal, type SandboxFeature, signedIn } from '../core/sandbox';
import type { SandboxUser } from '../core/users';
import { type Country, countries } from '../environment/countries';
import { serverSettings } from '../environment/settings';
import { marketPrices } from '../market';
import { offerBook } from '../p2p/offers/offerBook';
import { holdsCoin } from '../p2p/trades/rules';
import { type Trade, tradeBook } from '../p2p/trades/tradeBook';

interface Withdrawal extends AwaitingFiatWithdrawal {
  owner: SandboxUser;
  /** With whoever pays it out. */
  trade?: Trade;
}

/** The only market where users pay each other's money out. */
const COUNTRY = 'vn';
const { currency, fiatToken, banks } = countries[COUNTRY] as Country & { fiatToken: string };

/** What its traders want out of their wallets, in dollars. */
const DOLLARS = [8, 20, 45, 120];
/** What somebody gets for paying one out, as a part of it. */
const BONUS = 0.002;

/** Withdrawals that wait until another user sends the money. Whoever does gets the same amount in their wallet. */
export const awaitingWithdrawals: SandboxFeature = sandbox => {
  const { api, users, ledger } = sandbox;
  const market = marketPrices(sandbox);
  const offers = offerBook(sandbox);
  const trades = tradeBook(sandbox);
  const owners = users.all().filter(({ played, record }) => played && record.country_code === COUNTRY);
  const withdrawals = DOLLARS.map((dollars, at): Withdrawal => {
    // Owners take turns, so there has to be at least one played user in the country.
    const owner = owners[at % owners.length] as SandboxUser;
    // Two significant digits make round sums. If one VND were 0.00004 dollars, 45 dollars would be
    // 1125000 and become 1100000, with a bonus of 2200. The wallet gets 1.1 times the amount,
    // 1210000, so the tokens for amount and bonus are there when the trade opens.
    const amount = new Big(dollars).div(market.fiatUsd(currency)).prec(2);
    ledger.deposit(owner.id, fiatToken, amount.times(1.1), { type: 'deposit' });
    return {
      id: at + 1,
      owner,
      fiat_amount: amount.toFixed(),
      bonus_amount: amount.times(BONUS).round(0, Big.roundUp).toFixed(),
      bank_name: banks[at % banks.length] as string,
    };
  });
  serverSettings(sandbox).bring({
    p2p_fiat_allow_user_pick_fiat_withdrawal_enabled_countries: { [COUNTRY]: true },
  });

  // A trade that ended in another way than by release puts its withdrawal back on the list, where
  // it can be picked again.
  const waits = ({ trade }: Withdrawal) =>
    !trade || !(holdsCoin(trade.status) || ['awaiting', 'released'].includes(trade.status));

  api.get<{ Querystring: { up_to_fiat_amount?: string; currency?: string } }>(
    '/api/v1/fiat_withdrawals/awaiting',
    async (request): Promise<AwaitingFiatWithdrawal[]> => {
      const reader = signedIn(request);
      const { up_to_fiat_amount = '0', currency: asked = '' } = request.query;
      if (asked.toUpperCase() !== currency) return [];
      // The limit includes its own value. Without one it is 0, and nothing is listed. The mapping
      // keeps `owner` and `trade` out of the answer.
      return withdrawals
        .filter(one => one.owner !== reader && waits(one) && new Big(one.fiat_amount).lte(up_to_fiat_amount))
        .map(({ id, fiat_amount, bonus_amount, bank_name }) => ({ id, fiat_amount, bonus_amount, bank_name }));
    },
  );

  api.post<{ Body: PickedFiatWithdrawal }>('/api/v1/fiat_withdrawals/awaiting', async request => {
    const reader = signedIn(request);
    const picked = withdrawals.find(({ id }) => id === request.body.id);
    // Nothing is awaited between this check and setting `trade`, so two requests can't both get
    // the same withdrawal.
    if (!picked || !waits(picked))
      throw new Refusal(
        422,
        said('Someone else was faster. Choose another one.', 'Người khác đã nhanh hơn. Hãy chọn lệnh khác.'),
      );
    picked.trade = openTrade(picked, reader);
    return { ref: picked.trade.ref };
  });

  /** The owner sells the tokens in their wallet, to this one person. Nobody sees the offer in the market. */
  const openTrade = ({ owner, fiat_amount, bonus_amount = 0, bank_name }: Withdrawal, buyer: SandboxUser) => {
    // The bonus is hidden in the price: for 200000 VND with a bonus of 400, the offer is 200400
    // tokens at about 0.998 each. Minimum, maximum and total are the same, so it can only be taken
    // whole.
    const coin_amount = new Big(fiat_amount).plus(bonus_amount).toFixed();
    const { record } = offers.publish(owner, {
      record: offer({
        coin_currency: fiatToken,
        currency,
        country_code: COUNTRY,
        price: null,
        fixed_coin_price: new Big(fiat_amount).div(coin_amount).toFixed(),
        min_amount: coin_amount,
        max_amount: coin_amount,
        total_amount: coin_amount,
        bank_name,
        payment_info: [{ payment_method: 'local_bank', options: [{ bank_name }] }],
      }),
      payment_details: {
        bank_name,
        bank_account_number: `0071000${owner.id}`,
        bank_account_name: (owner.record.name ?? owner.record.username).toUpperCase(),
      },
      allow_user_level_from: 0,
    });
    // The offer goes whether or not the trade opens. If opening fails, the error still reaches the
    // caller and `trade` stays as it was.
    try {
      return trades.open(buyer, { offer_id: record.id, coin_amount, fiat_amount, payment_details: {} });
    } finally {
      offers.withdraw(record.id);
    }
  };
};
