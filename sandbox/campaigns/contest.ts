/*
 * Answers for an investment contest with fixed weeks, people and teams, all of it computed and
 * nothing stored. The weeks are laid out once from a fixed beginning; a request names one of them,
 * and board works out the ranking for that week from the names and the week's number. The same
 * question therefore gets the same answer each time.
 */
import type { ContestRow, ContestWeek } from '@/features/campaigns/investment-contest/records';
import { said } from '../core/languages';
import { missing } from '../core/refuse';
import type { SandboxFeature } from '../core/sandbox';

const WEEK = 7 * 24 * 3600_000;
/**
 * Date.UTC counts months from zero, so 6 is July.
 */
const BEGIN = Date.UTC(2022, 6, 23);

/**
 * Each week ends at the very moment when the next begins.
 */
const weeks = [1, 2, 3, 4].map(
  (id): ContestWeek => ({
    id,
    name: said(`Week ${id}`, `Tuần ${id}`),
    starts_at: new Date(BEGIN + (id - 1) * WEEK).toISOString(),
    ends_at: new Date(BEGIN + id * WEEK).toISOString(),
  }),
);

const people =
  'minhanh quocbao thuha ducthang lananh hoanglong ngocmai vietdung thanhtam kimchi amaka tunde sipho lerato priya rahul zanele emeka neha arun'.split(
    ' ',
  );
const teams =
  'Early Birds|Three Coins|Slow and Steady|Saigon Six|Night Shift|Lagos Lions|The Careful|Table Mountain'.split('|');

/** The same each time: everybody's luck turns from week to week. The last of them lose. */
function board(names: string[], week: number, more: (at: number) => Partial<ContestRow> = () => ({})): ContestRow[] {
  // Sorts positions, not names, so that more can still tell who is meant. In week 1, position 7
  // has the key 49 % 23 = 3 and position 4 has 28 % 23 = 5, so 7 comes first. Up to 23 names, no
  // two share a key.
  const turned = names.map((_, at) => at).sort((one, other) => ((one * week * 7) % 23) - ((other * week * 7) % 23));
  // With 20 names in week 1, the first gets 31.4 - 0.5 = 30.9 and the last 31.4 - 38 - 0.5 = -7.1.
  return turned.map((at, place) => ({
    rank: place + 1,
    name: names[at] ?? '',
    avatar_url: '/investment-contest/face.png',
    profit_percentage: (31.4 - place * (40 / names.length) - week / 2).toFixed(1),
    ...more(at),
  }));
}

/** A contest of four weeks that is over: who did best can still be read. */
export const contest: SandboxFeature = ({ api }) => {
  const ofWeek = (path: string, rows: (week: number) => ContestRow[]) =>
    api.get<{ Querystring: { week_id?: string } }>(`/api/v1/investment_contests/${path}`, async ({ query }) => {
      // Compared as text: a week_id that is left out, or written 01, finds no week.
      const week = weeks.find(({ id }) => String(id) === query.week_id);
      if (!week) missing('The contest had no such week.', 'Cuộc thi không có tuần này.');
      return { rows: rows(week.id) };
    });
  api.get('/api/v1/investment_contests/weeks', async () => ({ weeks }));
  ofWeek('top_users', week => board(people, week).slice(0, 3));
  ofWeek('user_leader_board', week => board(people, week));
  // The size, 2 to 5, hangs on the team's position in the list, so a team keeps it from week to
  // week.
  ofWeek('team_leader_board', week => board(teams, week, at => ({ members_count: 2 + (at % 4) })));
};
