/*
 * Groups an agent's released trades into days, weeks or months and serves them as a paged list and
 * as the details of one entry. Both routes build the groups anew from the trade book on each
 * request, so nothing is stored and a trade counts as soon as it is released. A period without
 * released trades has no entry.
 */
import type { FastifyRequest } from 'fastify';
import type { IncomePage, IncomePeriod, IncomeRecord } from '@/features/agency/page/records';
import { type PageQuery, pageOf } from '../core/paging';
import { missing, refuse } from '../core/refuse';
import type { Sandbox } from '../core/sandbox';
import type { Trade } from '../p2p/trades/tradeBook';
import { periodOf } from './periods';
import { placeOf } from './place';
import { earnedWith, ofAgent, pointsFor, recordOf, released } from './work';

const isPeriod = (text?: string): text is IncomePeriod => ['day', 'week', 'month'].includes(text ?? '');
/** A time is known by when it begins. */
const idOf = ({ from }: { from: number }) => from / 1000;

/** What an agent's days, weeks and months have brought. */
export function incomes(sandbox: Sandbox) {
  const { api } = sandbox;

  /** An agent's trades by day, week or month, newest first. */
  const incomesOf = (request: FastifyRequest, period?: string) => {
    if (!isPeriod(period)) refuse('Choose days, weeks or months.', 'Chọn ngày, tuần hoặc tháng.');
    const { agent, trades, country, currency, timeZone } = placeOf(sandbox, request);
    const found = new Map<number, { from: number; to: number; trades: Trade[] }>();
    for (const trade of released(ofAgent(trades, agent))) {
      // Falls back to the creation time just as `within` does, so a trade lands in the same day
      // here as in today's achievements. The map is keyed by the start, which is equal for all
      // trades of one period.
      const time = periodOf(trade.released_at ?? trade.created_at, period, timeZone);
      const income = found.get(time.from) ?? { ...time, trades: [] };
      income.trades.push(trade);
      found.set(time.from, income);
    }
    return { country, currency, incomes: [...found.values()].sort((a, b) => b.from - a.from) };
  };

  api.get<{ Querystring: PageQuery & { period?: string } }>(
    '/api/v1/my_offers/income',
    async (request): Promise<IncomePage> => {
      const { country, currency, incomes } = incomesOf(request, request.query.period);
      // Pages are cut after grouping, so they count periods and not trades.
      const { items, meta } = pageOf(incomes, request.query);
      return {
        incomes: items.map(income => ({
          id: idOf(income),
          from_timestamp: income.from / 1000,
          to_timestamp: income.to / 1000,
          earned_amount: earnedWith(income.trades).toFixed(),
          fiat_currency: currency,
          points: pointsFor(income.trades, country),
        })),
        meta,
      };
    },
  );
  api.get<{ Params: { id: string }; Querystring: { period?: string } }>(
    '/api/v1/my_offers/income/:id',
    async (request): Promise<IncomeRecord> => {
      const { country, incomes } = incomesOf(request, request.query.period);
      // The id is only a start in seconds, so the query must name the same period as the list did:
      // Monday, 1 June 2026 begins a day, a week and a month, all with one id.
      const income = incomes.find(one => String(idOf(one)) === request.params.id);
      if (!income) missing('There was no income then.', 'Không có thu nhập trong thời gian này.');
      return recordOf(income.trades, country);
    },
  );
}
