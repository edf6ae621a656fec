/*
 * Runs one challenge after another: begin opens a room and seeds a leaderboard, a timer adds
 * people, and end pays the leaders, closes the room and schedules the next begin. The running
 * challenge lives in current, which is undefined during the pause, so the timers, operator actions
 * and routes have to allow for that. The leaderboard is worked out on demand from seeded counts
 * and the room's members; latest keeps the rows of the challenge that ended last.
 */
import Big from 'big.js';
import type { ChallengeRank, ChallengeRanking, ChallengeRoom } from '@/features/launchpad/mining/records';
import type { SandboxFeature } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { makers } from '../../swap/makers';
import { prizeOf, type Room, recordOf } from './room';
import { roomBook } from './roomBook';
import { challengeTemplate } from './templates';

/**
 * In seconds, while PAUSE and JOINS_EVERY are in milliseconds.
 */
const RUNS_FOR = 600;
const PAUSE = 30_000;
const JOINS_EVERY = 7000;
const AT_FIRST = 36;
/** So many new sign-ups bring a place on the leaderboard. */
const QUALIFIES = 2;
/** How many each of those who lead has brought already. */
const leaders = [6, 5, 5, 4, 4, 3, 3, 2];
const PLACES = 10;

/** One room that takes everybody until its time is up. Whoever brings the most new sign-ups shares most of what it brings. */
export const challenge: SandboxFeature = sandbox => {
  const { api, clock, operator, rooms: lines, users } = sandbox;
  const book = roomBook(sandbox);
  let current: { room: Room; endsAt: number; brought: Map<SandboxUser, number> } | undefined;
  let latest: ChallengeRank[] = [];

  /** How many new sign-ups each has brought, with those who really came. */
  const counts = () => {
    // A copy, because the loop adds to it. Writing into the seeded map would count the same
    // members again on the next call.
    const all = new Map(current?.brought);
    for (const { invitedBy, isNewSignup } of current?.room.members ?? [])
      if (invitedBy && isNewSignup) all.set(invitedBy, (all.get(invitedBy) ?? 0) + 1);
    return all;
  };
  // Equal counts keep the order of the map and still get different ranks: 6, 5, 5 become ranks 1,
  // 2, 3.
  const ranking = (brought = counts()): (ChallengeRank & { user: SandboxUser })[] =>
    [...brought]
      .filter(([, count]) => count >= QUALIFIES)
      .sort(([, one], [, other]) => other - one)
      .map(([user, referrals_count], at) => ({
        user,
        rank: at + 1,
        username: user.record.username,
        referrals_count,
      }));
  // Drops the user object, which must not go out with the answer.
  const asRows = (ranked: ReturnType<typeof ranking>) => ranked.slice(0, PLACES).map(({ user: _, ...row }) => row);

  const begin = () => {
    const room = book.make({ template: challengeTemplate, isChallenge: true });
    const ranked = users.all().filter(({ played }) => played);
    const brought = new Map(ranked.slice(0, leaders.length).map((user, at) => [user, leaders[at] ?? 0]));
    current = { room, brought, endsAt: clock.seconds() + RUNS_FOR };
    for (let count = 0; count < AT_FIRST; count += 1) book.bring(room);
    clock.after(RUNS_FOR * 1000, () => end(room));
  };

  const end = (room: Room) => {
    // The timer from begin still fires after an operator has ended the challenge early. Without
    // this check it would end a later challenge, or pay twice.
    if (current?.room !== room) return;
    // Has to come before current is cleared, since counts reads from it.
    const ranked = ranking().slice(0, PLACES);
    // With a prize of 200 and nine leaders, 160 / 9 gives 17.77 each, rounded down so that the
    // parts never exceed the 80%. Somebody must be ranked, because big.js throws on a division by
    // zero; the seeded leaders see to that.
    const prize = prizeOf(room).times(0.8).div(ranked.length).round(2, Big.roundDown);
    for (const { user } of ranked)
      if (!user.played && prize.gt(0)) makers(sandbox).pay(user.id, 'kovra', prize, { type: 'mining' });
    latest = asRows(ranked);
    current = undefined;
    // Whoever looks at it hears that it takes nobody any more.
    lines.send('challenge_room', 'update', { ...recordOf(room), is_full: true });
    // Pays the remaining fifth, shared by the members, along with their bonuses.
    book.finish(room);
    clock.after(PAUSE, begin);
  };
  begin();
  // Until a first challenge has ended, the opening leaderboard stands in for the latest one.
  latest = asRows(ranking());
  clock.every(JOINS_EVERY, () => current && book.bring(current.room));

  operator.add(
    {
      name: 'challenge-newcomer',
      group: 'Mining',
      label: 'A new sign-up joins the challenge through this user',
      fields: { username: 'linh' },
      run({ username }) {
        const user = users.named(username);
        // Counted by hand, because the person whom bring adds isn't marked as a new sign-up and
        // counts would pass them over.
        current?.brought.set(user, (current.brought.get(user) ?? 0) + 1);
        if (current) book.bring(current.room);
      },
    },
    {
      name: 'end-challenge',
      group: 'Mining',
      label: 'End the challenge now; the next one begins soon',
      run: () => current && end(current.room),
    },
  );

  api.get(
    '/api/v1/mining_rooms/challenge_room',
    async (): Promise<ChallengeRoom> => ({
      challenge_room: current ? recordOf(current.room) : null,
      expired_at: current?.endsAt ?? null,
    }),
  );
  api.get('/api/v1/mining_rooms/ranking_challenge', async ({ user }): Promise<ChallengeRanking> => {
    const brought = counts();
    const ranked = ranking(brought);
    const referrals_count = (user && brought.get(user)) ?? 0;
    return {
      top_ranking: asRows(ranked),
      rank_of_user: user
        ? {
            is_eligible: referrals_count >= QUALIFIES,
            index: ranked.findIndex(one => one.user === user) + 1,
            referrals_count,
            referrals_count_missing: Math.max(0, QUALIFIES - referrals_count),
          }
        : null,
    };
  });
  api.get('/api/v1/mining_rooms/latest_challenge_ranking', async () => ({ top_ranking: latest }));
};
