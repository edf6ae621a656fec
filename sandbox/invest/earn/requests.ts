/*
 * Connects the API to the funds and to the entries that move money in and out of them. Funds and
 * their history can be read without signing in; own entries and new moves need a user. Deposits
 * and withdrawals have the same routes, made in one loop, and differ only in their name and in the
 * function that does the move.
 */
import type { FundMove } from '@/features/invest/earn/records';
import { type PageQuery, pageOf } from '../../core/paging';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { serverSettings } from '../../environment/settings';
import { amountOf } from '../../swap/coins';
import { fundEntries } from './entries';
import { fundList } from './fundList';

type Id = { Params: { id: string } };
type Paged = { Querystring: PageQuery };

/**
 * The query is spread last, so its own per_page replaces the ten.
 */
const tenOf = <Item>(all: Item[], query: PageQuery) => pageOf(all, { per_page: '10', ...query });

/** Funds that earn for many people together. */
export const earnRequests: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const funds = fundList(sandbox);
  const entries = fundEntries(sandbox);
  serverSettings(sandbox).bring({ published_features: { earn: true } });

  api.get<Paged>('/api/v1/earn_funds', async ({ query, user }) => {
    const { items, meta } = tenOf(funds.all, query);
    return { earn_funds: items.map(fund => funds.read(fund, user)), meta };
  });
  api.get<Id>('/api/v1/earn_funds/:id', async ({ params, user }) => funds.read(funds.named(params.id), user));
  api.get<Id & Paged>('/api/v1/earn_funds/:id/rebalance_records', async ({ params, query }) => {
    const { items, meta } = tenOf(funds.rebalances(funds.named(params.id)), query);
    return { earn_rebalance_records: items, meta };
  });

  // The two functions are passed on without their object, which works because neither uses this.
  // The const keeps the kinds as exact words, as the entries expect.
  for (const [kind, move] of [
    ['deposit', entries.deposit],
    ['withdrawal', entries.withdraw],
  ] as const) {
    api.get<{ Querystring: PageQuery & { earn_fund_id?: string } }>(`/api/v1/earn_${kind}s`, async request => {
      // The fund id is taken out, so that only paging values reach tenOf.
      const { earn_fund_id: fundId, ...query } = request.query;
      const own = entries.of(signedIn(request), kind);
      // The filter runs before paging, and the id becomes text because the query holds text.
      const { items, meta } = tenOf(fundId ? own.filter(one => String(one.earn_fund_id) === fundId) : own, query);
      return { [`earn_${kind}s`]: items, meta };
    });
    api.post<{ Body: FundMove }>(`/api/v1/earn_${kind}s`, async request => {
      const user = signedIn(request);
      const fund = funds.named(request.body.earnFundId);
      // The fund has to be found first, since its coin decides how the amount is read. The answer
      // goes out while the entry is still pending.
      move(user, fund, amountOf(request.body.coinAmount, fund.coin));
      return true;
    });
  }
};
