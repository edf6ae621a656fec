import { ALL_TABS } from '@/features/p2p/my-trades/list/records';
import { asBanksWrite } from '@/features/verification/bank/isSameName';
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

/** A bank's message has the amount as "+1,642,176 VND" or "1.642.176đ", and the name without its accents. */
function isAbout(trade: Trade, reader: SandboxUser, words: string) {
  const { username, name = '' } = partnerOf(trade, reader).record;
  const amount = words.replace(/[^\d.,]/g, '');
  const isAmount = /^\+?\s*[\d.,\s]+[A-Zđ₫₦₹]*$/i.test(words) && amount.length > 2;
  return (
    trade.ref.includes(words.toUpperCase()) ||
    asBanksWrite(`${username} ${name}`).includes(asBanksWrite(words)) ||
    (isAmount &&
      (trade.fiat_amount.startsWith(amount.replace(/[.,](?=\d{3}(\D|$))/g, '')) ||
        trade.coin_amount.startsWith(amount.replaceAll(',', ''))))
  );
}

/** A user's trades by tab, and the addresses that they used. */
export function tradeLists(sandbox: Sandbox, trades: TradeBook) {
  const { api, clock } = sandbox;
  const find = (user: SandboxUser, { tradeStatus, ref = '' }: ListQuery) =>
    trades
      .of(user)
      .filter(
        trade =>
          (!tradeStatus || tradeStatus === ALL_TABS || tabOf(trade.status) === tradeStatus) &&
          isAbout(trade, user, ref.trim()),
      );
  api.get<{ Querystring: ListQuery }>('/api/v2/trades', async request => {
    const user = signedIn(request);
    const { items, meta } = pageOf(find(user, request.query), { per_page: '10', ...request.query });
    return { trades: items.map(trade => shownTo(trade, user, clock)), meta };
  });
  api.get<{ Querystring: ListQuery }>('/api/v1/trades/download', async request => {
    const user = signedIn(request);
    const text = find(user, request.query)
      .map(({ ref, status, coin_amount, fiat_amount }) => [ref, status, coin_amount, fiat_amount].join(','))
      .join('\n');
    mailList(sandbox)(user, said('Your trades', 'Giao dịch của bạn'), text);
    return true;
  });

  api.get('/api/v1/users/recent_used_coin_addresses', async (request): Promise<RecentCoinAddress[]> => {
    const user = signedIn(request);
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
