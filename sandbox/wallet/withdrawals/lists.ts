/*
 * Serves the signed-in user's view of coins they have sent, with the same routes for withdrawals
 * and for gifts. Creating goes through `withdrawals` or `gifts`; everything after that reads the
 * one store in `outgoingCoins`, where both kinds lie together and are told apart by their
 * `withdrawal_type`. Listing, looking up, cancelling and the mailed CSV each narrow that store to
 * the owner and to the kind the path names.
 */
import type {
  CoinGift,
  CoinGiftAnswer,
  CoinGiftRequest,
  CoinWithdrawal,
  CoinWithdrawalRequest,
} from '@/features/wallet/coin/withdrawal/records';
import { said } from '../../core/languages';
import { mailList } from '../../core/mailList';
import { type PageQuery, pageOf } from '../../core/paging';
import { missing, refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { serverSettings } from '../../environment/settings';
import { gifts } from './gifts';
import { cardOf } from './luckyCards';
import { isGift, type Outgoing, outgoingCoins } from './outgoingCoins';
import { withdrawals } from './withdrawals';

type ListQuery = { Querystring: PageQuery & { coin_currency?: string } };
type One = { Params: { id: string } };

/** What users sent out of their wallets: withdrawals, and gifts beside them. */
export const sentCoins: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const outgoing = outgoingCoins(sandbox);
  serverSettings(sandbox).bring({ lucky_money_enabled: true, voucher_coins: [] });

  api.post<{ Body: { coin_withdrawal?: CoinWithdrawalRequest } }>('/api/v1/coin_withdrawals', async request => {
    const asked = request.body.coin_withdrawal;
    if (!asked) refuse('Say what to send.', 'Hãy cho biết bạn muốn gửi gì.');
    const { record } = withdrawals(sandbox).create(request, asked);
    // This is the id of the confirmation, not of the withdrawal, since the sender's next step is
    // to confirm.
    return { id: record.action_confirmation_id };
  });
  api.post<{ Body: CoinGiftRequest }>('/api/v1/coin_gifts', async (request): Promise<CoinGiftAnswer> => {
    const gift = gifts(sandbox).create(request, request.body);
    return { lucky_gift: cardOf(gift), action_confirmation_id: gift.record.action_confirmation_id ?? null };
  });

  for (const list of ['coin_withdrawals', 'coin_gifts'] as const) {
    const path = `/api/v1/${list}`;
    const belongs = (record: CoinWithdrawal | CoinGift) => isGift(record) === (list === 'coin_gifts');
    // Another user's record, or a gift asked for under the withdrawals path, ends in the same "not
    // found" as an id that doesn't exist. Ids are compared as text because the path gives a
    // string.
    const find = (user: SandboxUser, id: string): Outgoing => {
      const found = outgoing
        .all()
        .find(({ owner, record }) => owner === user && belongs(record) && String(record.id) === id);
      if (!found) missing("We couldn't find this.", 'Không tìm thấy.');
      return found;
    };

    api.get<ListQuery>(path, async request => {
      // The coin is taken out of the query so that only paging fields reach `pageOf`; a `per_page`
      // from the query replaces the 10.
      const { coin_currency: coin, ...page } = request.query;
      const own = outgoing.of(signedIn(request)).filter(one => belongs(one) && (!coin || one.coin_currency === coin));
      const { items, meta } = pageOf(own, { per_page: '10', ...page });
      return { [list]: items, meta };
    });
    api.get<One>(`${path}/:id`, async request => find(signedIn(request), request.params.id).record);
    api.post<One>(`${path}/:id/cancel`, async request => {
      const found = find(signedIn(request), request.params.id);
      // Refuses once the coins are past `pending`. Otherwise it changes the record in place, so
      // the one returned below already shows `cancelled`.
      outgoing.cancel(found);
      return found.record;
    });
    api.post<{ Body: { status?: string } }>(`${path}/download`, async request => {
      const user = signedIn(request);
      const { status = 'all' } = request.body;
      // Takes all matching rows rather than one page.
      const rows = outgoing.of(user).filter(one => belongs(one) && (status === 'all' || one.status === status));
      const subject =
        list === 'coin_gifts'
          ? said('Your coin gifts', 'Quà coin của bạn')
          : said('Your coin withdrawals', 'Lệnh rút coin của bạn');
      mailList(sandbox)(user, subject, ['id,date,coin,amount,fee,status', ...rows.map(csv)].join('\n'));
      return true;
    });
  }
};

/**
 * The order of fields must match the header line in the download route. Timestamps are in seconds
 * while `Date` wants milliseconds, hence the 1000.
 */
const csv = (one: CoinWithdrawal | CoinGift) =>
  [
    one.id,
    new Date(one.created_at_timestamp * 1000).toISOString(),
    one.coin_currency,
    one.coin_amount,
    one.withdrawal_fee,
    one.status,
  ].join(',');
