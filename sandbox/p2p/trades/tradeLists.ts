/*
 * Serves a user's own trades as a paged list or as a mailed text, and the coin addresses they have
 * used. List and download share `find`, which narrows the trades by tab and then searches them by
 * ref, partner or amount. The search understands amounts as banks write them, and prefers exact
 * amounts to those that merely begin alike.
 */
import { asBanksWrite } from '@/core/payment-accounts/isSameName';
import { ALL_TABS } from '@/features/p2p/my-trades/list/records';
import type { RecentCoinAddress } from '@/features/wallet/coin/recent-addresses/records';
import { said } from '../../core/languages';
import { mailList } from '../../core/mailList';
import { pageOf } from '../../core/paging';
import { type Sandbox, signedIn } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { outgoingCoins } from '../../wallet/withdrawals/outgoingCoins';
import { type TradeTab, tabOf } from './rules';
import { partnerOf, type Trade, type TradeBook } from './tradeBook';
import { shownTo } from './views';

interface ListQuery {
  tradeStatus?: TradeTab | typeof ALL_TABS;
  /** What somebody knows of a trade: a part of its number, its amount, or the partner's name. */
  ref?: string;
  page?: string;
  per_page?: string;
}

/** The number in what a bank writes of a payment: "+1,642,176 VND", "1.642.176đ", "NGN 5,000.00". */
function amountIn(words: string) {
  // The whole text has to be an amount with at most a short currency before or after it; anything
  // else gives an empty string.
  const [, figures = ''] = /^\+?\s*(?:[A-Z]{1,3}\.?|[₦₹₫])?\s*(\d[\d.,\s]*)(?:[A-Z]{1,3}|[₦₹₫đ])?$/i.exec(words) ?? [];
  // A separator before exactly three digits counts as one of thousands, so "1.500" is 1500, while
  // "12,50" becomes "12.50".
  const plain = figures.replace(/[.,\s](?=\d{3}(\D|$))/g, '').replace(',', '.');
  // Zeros go only after a decimal point: "5000.00" becomes "5000", but "5000" stays.
  return plain.includes('.') ? plain.replace(/\.?0*\s*$/, '') : plain.trim();
}

/** A bank writes the name without its accents. */
function isAbout(trade: Trade, reader: SandboxUser, words: string) {
  const { username, name = '' } = partnerOf(trade, reader).record;
  const amount = amountIn(words);
  // Empty words are part of any ref, so a search for nothing finds everything. Coin amounts are
  // compared as typed, because `amountIn` would turn "0.001" into "0001".
  return (
    trade.ref.includes(words.toUpperCase()) ||
    asBanksWrite(`${username} ${name}`).includes(asBanksWrite(words)) ||
    (amount.length > 2 && trade.fiat_amount.startsWith(amount)) ||
    (/^\d*\.?\d{3,}$/.test(words) && trade.coin_amount.startsWith(words))
  );
}

/** Who releases by what stands in a bank's message may not take 1,400,000 for 140,000. */
function findAbout(trades: Trade[], reader: SandboxUser, text: string) {
  const words = text.trim().replace(/^#/, '');
  const found = trades.filter(trade => isAbout(trade, reader, words));
  // "140,000" also finds a trade over 1400000, which begins alike; if one over 140000 is there,
  // only that is kept. `NaN` equals nothing, so words without an amount never count as exact, not
  // even for zero.
  const exact = found.filter(({ fiat_amount }) => Number(fiat_amount) === Number(amountIn(words) || Number.NaN));
  return exact.length > 0 ? exact : found;
}

/** A user's trades by tab, and the addresses that they used. */
export function tradeLists(sandbox: Sandbox, trades: TradeBook) {
  const { api } = sandbox;
  const find = (user: SandboxUser, { tradeStatus, ref = '' }: ListQuery) => {
    const isAsked = ({ status }: Trade) => !tradeStatus || tradeStatus === ALL_TABS || tabOf(status) === tradeStatus;
    return findAbout(trades.of(user).filter(isAsked), user, ref);
  };
  api.get<{ Querystring: ListQuery }>('/api/v2/trades', async request => {
    const user = signedIn(request);
    // The caller's own `per_page` comes later and replaces the 10.
    const { items, meta } = pageOf(find(user, request.query), { per_page: '10', ...request.query });
    return { trades: items.map(trade => shownTo(trade, user, sandbox)), meta };
  });
  api.get<{ Querystring: ListQuery }>('/api/v1/trades/download', async request => {
    const user = signedIn(request);
    // Takes all trades found, not just a page of them.
    const text = find(user, request.query)
      .map(({ ref, status, coin_amount, fiat_amount }) => [ref, status, coin_amount, fiat_amount].join(','))
      .join('\n');
    mailList(sandbox)(user, said('Your trades', 'Giao dịch của bạn'), text);
    return true;
  });

  api.get('/api/v1/users/recent_used_coin_addresses', async (request): Promise<RecentCoinAddress[]> => {
    const user = signedIn(request);
    // Only the buyer's side counts, since the coin goes to the buyer's address. It is listed even
    // before the coin is sent.
    const ofTrades = trades
      .of(user)
      .flatMap(({ buyer, delivery, offer_data: { coin_currency } }) =>
        buyer === user && delivery ? { address: delivery.address, coin_currency } : [],
      );
    const ofWithdrawals = outgoingCoins(sandbox)
      .of(user)
      .flatMap(record =>
        'coin_address' in record && record.coin_address
          ? { address: record.coin_address, coin_currency: record.coin_currency }
          : [],
      );
    return [...ofTrades, ...ofWithdrawals.slice(0, 5)];
  });
}
