/*
 * Serves the paged list of people a miner has brought, and the request that reminds the unverified
 * ones. Both routes act for the signed-in user and take the friends from `downline`, which holds
 * their levels. A flag on the user's record keeps a second reminder back until the clock has run
 * on.
 */
import type { DownlinersPage } from '@/features/launchpad/mining/records';
import { type PageQuery, pageOf } from '../../core/paging';
import { refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { downline } from './downline';

/**
 * Milliseconds, as `clock.after` counts them.
 */
const UNTIL_NEXT = 60_000;

/** The app shows this text as it is, so it reads like the app's own times: "19/11/2026 02:00". */
const readable = (time: Date) =>
  time.toLocaleString('en-GB', { dateStyle: 'short', timeStyle: 'short', timeZone: 'UTC' }).replace(',', '');

/** Whom people have brought to mining. None of those has brought anybody. */
export const downliners: SandboxFeature = sandbox => {
  const { api, clock } = sandbox;

  api.get<{ Querystring: PageQuery & { tier?: string } }>(
    '/api/v1/mining_kovras/downliners',
    async (request): Promise<DownlinersPage> => {
      const friends = downline(sandbox).of(signedIn(request));
      const { items, meta } = pageOf(request.query.tier === '2' ? [] : friends, request.query);
      // `joinedAt` is in seconds and Date wants milliseconds, hence the factor of 1000.
      const mining_kovras = items.map(({ user: { id, record }, level, joinedAt }) => ({
        buyer_id: id,
        username: record.username,
        kyc_level: level,
        registration_time: readable(new Date(joinedAt * 1000)),
      }));
      return { mining_kovras, meta };
    },
  );

  api.post('/api/v1/mining_kovras/remind_downliners_kyc', async request => {
    const user = signedIn(request);
    // A missing flag counts as false, so a record without it is refused too.
    if (!user.record.can_remind_friend_kyc)
      refuse(
        "You've just reminded them. You can do it again in a minute.",
        'Bạn vừa nhắc họ. Bạn có thể nhắc lại sau một phút.',
      );
    // Cleared before the friends are asked, so a second request within the minute meets the
    // refusal above.
    user.record.can_remind_friend_kyc = false;
    clock.after(UNTIL_NEXT, () => {
      user.record.can_remind_friend_kyc = true;
    });
    downline(sandbox).remindToVerify(user);
    return {};
  });
};
