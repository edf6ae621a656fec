/*
 * Fills the book of invitations with past friends and then answers what the referral pages ask:
 * sums, lists of friends, links and invitations by mail. Nearly everything is worked out anew from
 * the book and the links on each request; only the chosen default link is written to the user's
 * record. Friends of friends go through the same code as friends, as copies of their invitations
 * that carry the smaller share. The campaign's own requests are registered from here too.
 */
import Big from 'big.js';
import { emailRegex } from '@/core/session/access';
import type { FriendsPage } from '@/features/rewards/referral-program/friends/records';
import type { UserReferralLink } from '@/features/rewards/referral-program/links-list/records';
import type { ReferralAccount } from '@/features/rewards/referral-program/records';
import { showPictures, signs } from '../../core/drawnPictures';
import { said } from '../../core/languages';
import { messageLimits } from '../../core/messageLimits';
import { type PageQuery, pageOf } from '../../core/paging';
import { refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { serverSettings } from '../../environment/settings';
import { campaignRequests } from './campaignRequests';
import { type Invitation, invitations } from './invitations';
import { referralLinks } from './links';
import { invitePastFriends } from './pastFriends';

/** Inviting friends: the links, who came by them, and what they bring. */
export const referral: SandboxFeature = sandbox => {
  const { api, operator, options, users } = sandbox;
  const book = invitations(sandbox);
  const links = referralLinks(sandbox);
  // Must run just once for a sandbox: adding to the book doesn't look for duplicates, so a second
  // run would list every past friend twice.
  invitePastFriends(sandbox);
  campaignRequests(sandbox);
  serverSettings(sandbox).bring({
    referral_total_summary_json: JSON.stringify({ referrers: 12450, referees: 83211, btc_rewards_given: 41.2 }),
    referral_link_download_ebook_json: JSON.stringify({
      default: `http://localhost:${options.port}/sandbox/coins-from-the-beginning`,
      in: '',
    }),
  });

  showPictures(api, {
    'referral/download-ebook.png': { width: 98, height: 98, ground: '#F0E7F7', sign: signs.news },
  });
  // The picture and the page are constants declared further down. That works because the handlers
  // read them only when a request comes, after the whole module has been evaluated.
  api.get('/referral-background.png', async (_, reply) => reply.type('image/svg+xml').send(background));
  api.get('/sandbox/coins-from-the-beginning', async (_, reply) => reply.type('text/html; charset=utf-8').send(ebook));

  /** With what each has brought to this user. */
  const friendsOf = (user: SandboxUser, tier: 1 | 2): Invitation[] =>
    tier === 1
      ? book.of(user)
      : book
          .of(user)
          .flatMap(({ friend }) => book.of(friend))
          .map(invitation => ({ ...invitation, campaign: null, earned: invitation.earnedByNext }));

  api.get('/api/v1/referrals/summary', async (request): Promise<ReferralAccount> => {
    const user = signedIn(request);
    const friends = friendsOf(user, 1);
    const sums = new Map<string, Big>();
    // Copies from the second tier have no campaign and so count as USDT. If a friend's friend
    // brought 9.75 to the friend and 1.95 to this user, only the 1.95 is added here.
    for (const { campaign, earned } of [...friends, ...friendsOf(user, 2)]) {
      const coin = campaign?.coin_currency ?? 'usdt';
      // Big numbers don't change in place, so the new sum has to be stored again.
      sums.set(coin, (sums.get(coin) ?? new Big(0)).plus(earned));
    }
    // The counts cover direct friends only, while the earnings include the second tier. Somebody
    // who has invited nobody gets an empty list of earnings, not a zero.
    return {
      referees_count: friends.length,
      verified_referees_count: friends.filter(({ friend }) => friend.record.doc_status === 'verified').length,
      earnings: [...sums].map(([coin_currency, amount]) => ({ coin_currency, amount: amount.toFixed() })),
      waiting_rewards: book.waiting(user),
    };
  });

  api.get<{ Querystring: PageQuery & { tier?: string } }>(
    '/api/v1/referrals/friends_and_earning',
    async (request): Promise<FriendsPage> => {
      // Anything but '2', also a missing value, means direct friends.
      const tier = request.query.tier === '2' ? 2 : 1;
      // The query is spread last, so a page size in it replaces the default of 10.
      const { items, meta } = pageOf(friendsOf(signedIn(request), tier), { per_page: '10', ...request.query });
      const friends_and_earning = items.map(invitation => {
        const { friend, joinedAt, campaign, earned } = invitation;
        // The waiting amount appears only while a campaign's reward is pending. Spreading null or
        // false adds no field, so it is left out for the second tier, whose copies have no
        // campaign, and after the reward is paid or the time is over.
        return {
          username: friend.record.username,
          tier,
          joined_at_timestamp: joinedAt,
          coin_currency: campaign?.coin_currency ?? 'usdt',
          earned_amount: earned.toFixed(),
          ...(campaign &&
            book.statusOf(invitation) === 'pending' && {
              waiting_amount: campaign.trade_volume_target1_amount_for_referrer,
            }),
        };
      });
      return { friends_and_earning: friends_and_earning as FriendsPage['friends_and_earning'], meta };
    },
  );

  api.get('/api/v1/user_referral_links', async (request): Promise<UserReferralLink[]> => {
    const user = signedIn(request);
    // Friends are counted by the code they came under, so one who used linhzalo adds to that link
    // and not to the one with the username.
    return links.of(user).map(link => ({
      ...link,
      is_default: link.id === user.record.default_referral_link?.id,
      referees_count: book.of(user).filter(({ code }) => code === link.code).length,
    }));
  });

  api.put<{ Params: { id: string } }>('/api/v1/user_referral_links/:id/set_as_default', async request => {
    const user = signedIn(request);
    // The id in the path is text, hence the comparison as strings. Only the user's own links are
    // searched, so somebody else's id ends in the same answer as an unknown one.
    const link = links.of(user).find(({ id }) => String(id) === request.params.id);
    if (!link) return { error: said("This link isn't yours any more.", 'Liên kết này không còn là của bạn.') };
    // Links are built anew on each call, so the list finds the default again by its id and not by
    // being the same object.
    user.record.default_referral_link = link;
    return link;
  });

  api.post<{ Body: { email?: string } }>('/api/v1/referrals/send_email', async request => {
    const { id, record } = signedIn(request);
    const email = String(request.body.email ?? '').trim();
    if (!emailRegex.test(email))
      refuse(
        'Enter a full email address, like name@example.com.',
        'Vui lòng nhập đầy đủ địa chỉ email, ví dụ ten@example.com.',
      );
    const known = users.byEmail(email);
    // Refusing throws, so nothing below runs. The lookup goes by address, but the comparison is
    // between records, which holds however the address was typed.
    if (known?.record === record) refuse("That's your own address.", 'Đây là địa chỉ email của chính bạn.');
    // Counted per sender, and only after both checks, so a mistyped address or one's own uses up
    // none of the 100.
    messageLimits(sandbox).count(`invitations of ${id}`, 100);
    const { country_code, username, default_referral_link: link } = record;
    // The mail goes out whether or not the address has an account; only its text differs. Without
    // a chosen default link the username serves as the code, which is a link of its own.
    operator.send({
      kind: 'mail',
      to: email,
      subject: said(`${username} invites you to Vantorix`, `${username} mời bạn tham gia Vantorix`),
      // The sender isn't told who has an account.
      text: known
        ? said(
            'You already have an account, so this invitation changes nothing.',
            'Bạn đã có tài khoản nên lời mời này không thay đổi gì.',
          )
        : said('Press the link to join.', 'Nhấn vào liên kết để tham gia.'),
      link: `${request.protocol}://${request.headers.host}/home/${country_code}/join/${link?.code ?? username}`,
    });
    // The same answer in both cases, or it would give away what the mail's text tells only its
    // receiver.
    return true;
  });
};

/** As large as the page behind which it lies. */
const background = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 10 10" width="1280" height="800" preserveAspectRatio="none">
<path fill="#F0E7F7" d="M0 0h10v4L0 7z"/></svg>`;

/**
 * Put together once when the module loads, then sent as it is to whoever asks.
 */
const ebook = `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Coins</title><body style="max-width:600px;margin:32px auto;padding:0 16px;font:16px/24px system-ui">
<h1>${said('Coins from the beginning', 'Coin từ những điều đầu tiên')}</h1>
<p>${said(
  'A coin is money that no bank keeps for you. You buy it from another person, and it stays locked until both of you are done.',
  'Coin là tiền mà không ngân hàng nào giữ hộ bạn. Bạn mua coin từ người khác, và coin được khóa cho đến khi cả hai hoàn tất.',
)}</p>`;
