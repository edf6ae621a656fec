/*
 * Lets signed-in users read their earned and spent points and swap points for KOVRA. It also tells
 * the server settings what each merit is worth and what the swap costs, from the same constants
 * that the code here counts with. Finished lessons bring points through a callback registered with
 * the learning service. At the end it writes a history of points for one demo user.
 */
import Big from 'big.js';
import { forPeople } from '../../core/people';
import { refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { serverSettings } from '../../environment/settings';
import { makers } from '../../swap/makers';
import { learning } from '../courses/learning';
import { creditBook, weights } from './creditBook';

const DAY = 24 * 60 * 60 * 1000;
/**
 * Used as the smallest swap, as the divisor and in the published settings, so the three can't
 * drift apart.
 */
const POINTS_PER_KOVRA = 10;
/** What somebody did about each lesson so far. */
const MERITS = ['UserMlmLesson', 'LaeSharing', 'QuestionLaeSharing'] as const;

/** Points for learning and writing, and the way to turn them into KOVRA. */
export const credits: SandboxFeature = sandbox => {
  const { api, clock } = sandbox;
  const book = creditBook(sandbox);
  serverSettings(sandbox).bring({ lae_credit_weights: weights, lae_credits_per_kovra: POINTS_PER_KOVRA });

  api.get('/api/v1/lae_credits/earned_credits', async request => ({ lae_credits: book.of(signedIn(request)).earned }));
  api.get('/api/v1/lae_credits/spent_credits', async request => ({ lae_credits: book.of(signedIn(request)).spent }));

  api.post<{ Body: { credit_amount?: number } }>('/api/v1/lae_credits/exchange_reward', async request => {
    const user = signedIn(request);
    // A missing amount becomes NaN and null becomes 0; both fail the next check. A numeric string
    // such as "25" passes as 25.
    const points = Number(request.body.credit_amount);
    if (!Number.isInteger(points) || points < POINTS_PER_KOVRA)
      refuse(`Swap at least ${POINTS_PER_KOVRA} points.`, `Đổi ít nhất ${POINTS_PER_KOVRA} điểm.`);
    // A record without a balance counts as 0 points. The handler relies on refuse to end the
    // request, as the lines below check nothing more.
    if (points > (user.record.credit_balance ?? 0)) refuse("You don't have that many points.", 'Bạn không có đủ điểm.');
    book.spend(user, points);
    // Amounts needn't be multiples of ten: 25 points pay 2.5 KOVRA. Big keeps the decimal result
    // exact.
    makers(sandbox).pay(user.id, 'kovra', new Big(points).div(POINTS_PER_KOVRA), { type: 'lae_credit' });
    return true;
  });

  // No time is passed, so the 50 points carry the clock's time at completion.
  learning(sandbox).onComplete(user => book.earn(user, 'UserMlmLesson'));

  const daysAgo = (days: number) => clock.now() - days * DAY;
  // The 15 is the number of merits to write. They cycle through the three kinds, so five rounds of
  // 50 + 150 + 100 make 1,500 points.
  forPeople(sandbox, { linh: 15 }, (user, merits) => {
    // Goes from the oldest to the newest, since the book puts each new entry in front. The first
    // lies 75 days back, the last 5 days, with five days between them.
    for (let place = 0; place < merits; place += 1)
      book.earn(user, MERITS[place % MERITS.length] ?? 'UserMlmLesson', daysAgo((merits - place) * 5));
    // By then, 31 days ago, nine merits worth 900 points had been earned, so the dated history
    // never goes below zero.
    book.spend(user, 150, daysAgo(31));
    book.spend(user, 100, daysAgo(3)); // 1,250 are left
  });
};
