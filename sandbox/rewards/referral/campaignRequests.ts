/*
 * Shows a user how the friends they invited are getting on, what these have earned them, and how
 * far they are themselves as somebody's friend. Invitations live in a shared book, and statuses
 * are asked of it anew for each answer. A reminder changes the invitation, notifies the friend
 * and, for friends whom the sandbox plays, leads to the trades that were asked for.
 */
import Big from 'big.js';
import { displayCurrency } from '@/core/amounts/currencies';
import type { ReferralCampaignSummary } from '@/features/rewards/referral-program/records';
import type { ReferralList } from '@/features/rewards/referral-program/referral-list/records';
import { said } from '../../core/languages';
import { type PageQuery, pageOf } from '../../core/paging';
import { missing, refuse } from '../../core/refuse';
import { type Sandbox, signedIn } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { referralCampaigns } from './campaigns';
import { expiresAt, type Invitation, invitations } from './invitations';

const SECOND = 1000;

/** How people stand in a campaign, friend by friend. */
export function campaignRequests(sandbox: Sandbox) {
  const { api, clock, notices } = sandbox;
  const book = invitations(sandbox);
  const campaigns = referralCampaigns(sandbox);

  api.get<{ Querystring: { countryCode?: string } }>(
    '/api/v1/referrals/active_campaign_as_default_referral_program',
    async ({ query }, reply) => reply.type('application/json').send(JSON.stringify(campaigns.of(query.countryCode))),
  );

  /** With those who came in earlier campaigns: what was promised for them is owed all the same. */
  const friendsOf = (user: SandboxUser) => book.of(user).filter(({ campaign }) => campaign);

  // The form in which a friend goes out, in the list as well as after a reminder. Whether they may
  // be reminded depends on the clock, so it is worked out on each call and not stored. The reward
  // is the inviter's, not the friend's.
  const toOperation = (invitation: Invitation) => {
    const { id, friend, campaign, volume, joinedAt, mayRemindFrom } = invitation;
    const status = book.statusOf(invitation);
    return {
      id,
      username: friend.record.username,
      status,
      may_remind_referee_now: status === 'pending' && clock.now() >= mayRemindFrom,
      reward_amount: campaign?.trade_volume_target1_amount_for_referrer ?? '0',
      coin_currency: campaign?.coin_currency ?? '',
      trade_volume_in_usdt: volume.toFixed(2),
      created_at_timestamp: joinedAt,
      expired_at_timestamp: expiresAt(invitation),
    };
  };

  const path = '/api/v1/referral_by_stage_campaigns/:id';
  // The id in the path isn't read: the sums run over the friends of all campaigns.
  api.get<{ Params: { id: string } }>(`${path}/summary`, async (request): Promise<ReferralCampaignSummary> => {
    const user = signedIn(request);
    const friends = friendsOf(user);
    // A friend who is neither pending nor processed is in neither number, but what they have
    // earned the user still counts below.
    const count = (status: string) => friends.filter(friend => book.statusOf(friend) === status).length;
    // The invitation by which this user came in themselves. Without one, or without a campaign for
    // it, that part is left out of the answer.
    const own = book.ofFriend(user);
    return {
      number_of_pending_referees: count('pending'),
      number_of_processed_referees: count('processed'),
      earned_amount: friends.reduce((sum, { earned }) => sum.plus(earned), new Big(0)).toFixed(),
      ...(own?.campaign && {
        current_user_as_referee_operation: {
          status: book.statusOf(own),
          trade_volume_in_usdt: own.volume.toFixed(2),
          trade_volume_target1_required_trade_volume_in_usdt:
            own.campaign.trade_volume_target1_required_trade_volume_in_usdt,
        },
      }),
    };
  });

  api.get<{ Params: { id: string }; Querystring: PageQuery & { status?: string } }>(
    `${path}/coin_give_away_by_stage_operations`,
    async (request): Promise<ReferralList> => {
      // Takes the status out, so that only what concerns paging is passed on.
      const { status, ...query } = request.query;
      const all = friendsOf(signedIn(request)).map(toOperation);
      // Filters before cutting into pages, so that the pages and their meta data describe the
      // filtered list.
      const { items, meta } = pageOf(status ? all.filter(one => one.status === status) : all, query);
      return { coin_give_away_by_stage_operations: items, meta };
    },
  );

  api.post<{ Params: { id: string } }>('/api/v1/coin_give_away_by_stage_operations/:id/remind', async request => {
    const user = signedIn(request);
    // Looks among the user's own invitations alone, so the id of somebody else's isn't found. Ids
    // are compared as text, as the path holds them.
    const found = book.of(user).find(({ id }) => String(id) === request.params.id);
    if (!found?.campaign) missing("We can't find this friend.", 'Không tìm thấy người bạn này.');
    // Asks the same flag that the list shows, so that the app and this request agree on when a
    // reminder is possible.
    if (!toOperation(found).may_remind_referee_now)
      refuse('You have just reminded them. Try again in a minute.', 'Bạn vừa nhắc rồi. Hãy thử lại sau một phút.');
    // The next minute is closed before the answer is made.
    found.mayRemindFrom = clock.now() + 60 * SECOND;
    const { friend, campaign } = found;
    const { trade_volume_target1_required_trade_volume_in_usdt: required, coin_currency: coin } = campaign;
    // Those whom the sandbox plays do as they are asked.
    if (friend.played) clock.after(8 * SECOND, () => book.traded(found, required));
    // Names what the friend gets, which is a different field from the inviter's reward in the
    // list.
    const reward = `${campaign.trade_volume_target1_amount} ${displayCurrency(coin)}`;
    notices.notify(friend.id, {
      message: said(
        `${user.record.username} reminds you: verify your identity and buy or sell coins worth ${required} USDT for money, and you get ${reward}.`,
        `${user.record.username} nhắc bạn: xác minh danh tính và mua hoặc bán coin bằng tiền với tổng giá trị ${required} USDT để nhận ${reward}.`,
      ),
      path: `/home/${friend.record.country_code}/referral`,
    });
    // Worked out anew after the change, so the answer already says that another reminder has to
    // wait.
    return toOperation(found);
  });
}
