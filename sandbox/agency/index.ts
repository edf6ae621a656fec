/*
 * Registers the agents' routes and prepares what they read: settings, past trades and the monthly
 * bonus payments. Each answer is worked out on request from the trade book and the offers, by
 * narrowing trades to a country, an agent, a time and those released. Routes that take a token or
 * country from the query tolerate unknown ones, while the others go by the signed-in agent's own
 * country.
 */
import type {
  AgencyOverview,
  AgencyStatistics,
  EarningSummary,
  TodayAchievements,
} from '@/features/agency/page/records';
import type { OfferRecord, OfferType } from '@/features/p2p/offers/records';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { countries } from '../environment/countries';
import { serverSettings } from '../environment/settings';
import { offerBook } from '../p2p/offers/offerBook';
import { bonusOf, payBonuses } from './bonus';
import { incomes } from './incomes';
import { recallTrades } from './pastTrades';
import { DAY, periodOf } from './periods';
import { placeOf } from './place';
import {
  agencyTrades,
  agentOf,
  depositedWith,
  earnedWith,
  ofAgent,
  pointsFor,
  recordOf,
  released,
  withdrawnWith,
  within,
} from './work';

/** An agent's earnings are told for so many days. */
const LATELY = 30 * DAY;

/** Agents: their offers in a country's token, and what these have brought. All of it follows from their trades. */
export const agency: SandboxFeature = sandbox => {
  const { api, clock } = sandbox;
  const offers = offerBook(sandbox);
  serverSettings(sandbox).bring({
    fiat_agency_enabled: true,
    fiat_agency_new_landing_page_enabled: { ng: true },
    fiat_agency_video_url: '/videos/fiat-agency',
  });
  recallTrades(sandbox);
  // Sets a timer for each country with a token, which sets the next one after paying. The overview
  // route below uses the same calculation, so it shows what will be paid if nothing changes.
  payBonuses(sandbox);

  api.get<{ Querystring: { country_code?: string } }>(
    '/api/v1/offers/statistics',
    async ({ query: { country_code = '' } }): Promise<AgencyStatistics> => {
      // An unknown country has no token, which matches no trade, so the volumes are 0 and the
      // currency is empty.
      const { fiatToken, currency = '' } = countries[country_code] ?? {};
      const done = released(agencyTrades(sandbox, country_code));
      const agents = offers.all().filter(({ record }) => record.coin_currency === fiatToken && !record.disabled);
      return {
        agents: new Set(agents.map(({ owner }) => owner)).size,
        deposit_volume: depositedWith(done).toFixed(),
        withdrawal_volume: withdrawnWith(done).toFixed(),
        fiat_currency: currency,
      };
    },
  );

  api.get<{ Querystring: { coin_currency?: string; offer_type?: OfferType } }>(
    '/api/v1/my_offers/fiat_summary',
    async (request): Promise<OfferRecord[]> => {
      const agent = signedIn(request);
      const { coin_currency, offer_type } = request.query;
      // Owners are compared as objects, not by id. Disabled offers stay in this list, although the
      // statistics above leave them out.
      return offers
        .all()
        .filter(({ owner }) => owner === agent)
        .filter(({ record }) => record.coin_currency === coin_currency && record.offer_type === offer_type)
        .map(offer => offers.shownTo(offer, agent));
    },
  );

  api.get<{ Querystring: { coin_currency?: string } }>(
    '/api/v1/my_offers/earning_summary',
    async (request): Promise<EarningSummary> => {
      const agent = signedIn(request);
      const [country = '', { currency = '', timeZone = 'UTC' } = {}] =
        Object.entries(countries).find(([, one]) => one.fiatToken === request.query.coin_currency) ?? [];
      const now = clock.now();
      const done = released(ofAgent(agencyTrades(sandbox, country), agent));
      // The end is exclusive in `within`, so one millisecond more lets a trade that is released
      // right now count.
      const lately = within(done, { from: now - LATELY, to: now + 1 });
      const dayOf = (at: number) => periodOf(at, 'day', timeZone).from;
      const first = Math.min(...lately.map(({ released_at = now }) => released_at));
      // Counts calendar days with both ends: a first trade 22 days ago gives 23. Rounding evens
      // out the hour that a change of clocks adds or takes. Without trades `first` is Infinity, so
      // the length is checked before it is used.
      return {
        earned_amount: earnedWith(lately).toFixed(),
        days: lately.length ? Math.round((dayOf(now) - dayOf(first)) / DAY) + 1 : 0,
        fiat_currency: currency,
      };
    },
  );

  api.get('/api/v1/my_offers/fiat_agency_summary', async (request): Promise<AgencyOverview> => {
    const { agent, timeZone } = placeOf(sandbox, request);
    const thisMonth = periodOf(clock.now(), 'month', timeZone);
    // A day before the start always falls in the month before, whatever its length: 1 April leads
    // to 31 March, and so to all of March.
    const lastMonth = periodOf(thisMonth.from - DAY, 'month', timeZone);
    return { this_month: bonusOf(sandbox, agent, thisMonth), last_month: bonusOf(sandbox, agent, lastMonth) };
  });

  api.get('/api/v1/my_offers/today_achievements', async (request): Promise<TodayAchievements> => {
    const { agent, trades, country, timeZone } = placeOf(sandbox, request);
    const today = released(within(trades, periodOf(clock.now(), 'day', timeZone)));
    const own = ofAgent(today, agent);
    const points = pointsFor(own, country);
    // Everybody who had a trade released in the country today is in here, the agent too, who can't
    // outrank themselves.
    const others = [...new Set(today.map(agentOf))].map(one => pointsFor(ofAgent(today, one), country));
    // Only those with strictly more points push the rank down, so equals share one: 12, 9, 9 and 4
    // points give the ranks 1, 2, 2 and 4. Without a trade today there is no rank at all.
    return {
      ...recordOf(own, country),
      earned_amount: earnedWith(own).toFixed(),
      ...(own.length > 0 && { rank: 1 + others.filter(theirs => theirs > points).length }),
    };
  });
  incomes(sandbox);
};
