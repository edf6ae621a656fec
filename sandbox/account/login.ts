import type { FastifyReply, FastifyRequest } from 'fastify';
import { emailRegex, usernameRegex } from '@/core/session/access';
import { marketOf } from '../core/languages';
import { messageLimits } from '../core/messageLimits';
import { missing, refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { secretCode } from '../core/secrets';
import type { SandboxUser } from '../core/users';
import { countries } from '../environment/countries';
import { serverSettings } from '../environment/settings';
import { referralCampaigns } from '../rewards/referral/campaigns';
import { invitations } from '../rewards/referral/invitations';
import { referralLinks } from '../rewards/referral/links';
import { gifts } from '../wallet/withdrawals/gifts';
import { isMistakenFor, speaksForUs } from './reservedNames';
import { browserOf, nameBrowser, openSession } from './sessions';

/** Somebody on the way in: the address is proven, the rest may still be missing. */
interface Visitor {
  email: string;
  username?: string;
  /** The browser or app that asked for the mailed link. */
  askedBy: string;
}

type LoginBody = Partial<
  Record<'login_token' | 'username' | 'referrer_username' | 'new_referral_code_or_username', string>
> & {
  policy_agreement?: boolean;
  /** Only says whose link it is. */
  only_ask?: boolean;
  /** Somebody has read whose link it is, and wants to use it in this browser. */
  confirmed?: boolean;
};

const HALF_AN_HOUR = 30 * 60_000;
const LONGEST_ADDRESS = 254;

/** What another company says about its user. Its token would be checked there; here it is the address itself. */
type SocialLoginBody = Partial<Record<'google_token' | 'facebook_token' | 'facebook_code' | 'apple_token', string>>;

/** The way in: a link by mail, good for one use, and for newcomers a name and who sent them. */
export const login: SandboxFeature = sandbox => {
  const { api, users, operator, clock, pageSettings } = sandbox;
  pageSettings.PLAYED_SIGN_IN = () => true;
  serverSettings(sandbox).bring({
    isAppleLoginEnabled: true,
    current_policy_version: '1',
    policy_updated_at: '2026-06-01T00:00:00Z',
  });
  const campaigns = referralCampaigns(sandbox);
  /** By their one-time token; it is good until then, in ms since the epoch. */
  const visitors = new Map<string, { visitor: Visitor; until: number }>();
  /** Who has sent people here, by the address of their line; a page that follows a referral link says it. */
  const referrals = new Map<string, string>();

  const admit = (visitor: Visitor) => {
    const token = secretCode(32);
    visitors.set(token, { visitor, until: clock.now() + HALF_AN_HOUR });
    return token;
  };
  const addressOf = (email: string) => email.trim().toLowerCase();
  /**
   * A login ends all older links of this address. A newer link ends only those that the same browser has asked for: anybody
   * can ask for one, and could keep the owner out.
   */
  const endLinks = (email: string, askedBy?: string) => {
    for (const [token, { visitor }] of visitors)
      if (addressOf(visitor.email) === addressOf(email) && [undefined, visitor.askedBy].includes(askedBy))
        visitors.delete(token);
  };
  const senderOf = ({ ip }: FastifyRequest, email: string) => `${ip} ${addressOf(email)}`;
  const accountOf = ({ email }: Visitor) => users.byEmail(email)?.record.username ?? email;
  const byReferral = (codeOrName: string) => referralLinks(sandbox).ownerOf(codeOrName);

  /** Area, market and language of the page in front, where its address names them. */
  const pageOf = ({ headers }: FastifyRequest) =>
    /^\/([a-z0-9-]+)\/([a-z]{2})(?:-([a-zA-Z-]+))?(?:\/|$)/.exec(
      new URL(headers.referer ?? '/', 'http://page').pathname,
    );

  /** Newcomers belong to the market in which they sign up. */
  const countryOf = (request: FastifyRequest) =>
    [pageOf(request)?.[2], marketOf(request)?.slice(0, 2)].find(country => country && country in countries);

  /** The link leads back to the market and the language of the page in front. */
  const placeOf = (request: FastifyRequest, email: string) => {
    const here = pageOf(request);
    const mode = here?.[1] ?? 'btc';
    if (here?.[3]) return `${mode}/${here[2]}-${here[3]}`;
    const country = here?.[2] ?? users.byEmail(email)?.record.country_code ?? 'vn';
    return `${mode}/${marketOf(request) ?? `${country}-${countries[country]?.locale ?? 'en'}`}`;
  };

  api.post<{ Body: { email?: string } }>('/api/v1/users/request_login', async (request, reply) => {
    const email = String(request.body.email ?? '').trim();
    if (!emailRegex.test(email) || email.length > LONGEST_ADDRESS || /\p{C}/u.test(email))
      refuse(
        'Enter a full email address, like name@example.com.',
        'Vui lòng nhập đầy đủ địa chỉ email, ví dụ ten@example.com.',
      );
    const place = placeOf(request, email);
    // The mail speaks the language of the page that its link opens.
    const words = (english: string, vietnamese: string) => (place.endsWith('-vi') ? vietnamese : english);
    const home = `${request.protocol}://${request.headers.host}`;
    messageLimits(sandbox).count(senderOf(request, email), 20);
    const askedBy = nameBrowser(request, reply);
    endLinks(email, askedBy);
    operator.send({
      kind: 'mail',
      to: email,
      subject: words('Log in to Vantorix', 'Đăng nhập vào Vantorix'),
      text: words(
        "Press the link to log in. It works once and expires in 30 minutes. If you didn't ask for it, you can ignore this email.",
        'Nhấn vào liên kết để đăng nhập. Liên kết chỉ dùng được một lần và hết hạn sau 30 phút. Nếu bạn không yêu cầu, hãy bỏ qua email này.',
      ),
      link: `${home}/${place}/login/${admit({ email, askedBy })}`,
    });
    return true;
  });

  api.post<{ Body: LoginBody }>('/api/v1/users/login', async (request, reply) => {
    const body = request.body;
    const token = String(body.login_token ?? '');
    const found = visitors.get(token);
    if (!found || found.until < clock.now())
      refuse(
        'This login link has been used or has expired. Ask for a new one.',
        'Liên kết đăng nhập này đã được dùng hoặc đã hết hạn. Hãy yêu cầu liên kết mới.',
      );

    const { visitor } = found;
    // A stranger may have led the reader to a link of the stranger's own account.
    const isFromHere = visitor.askedBy === browserOf(request) || body.confirmed;
    if (body.only_ask || !isFromHere)
      return { status: 'login_confirmation_required', account_name: accountOf(visitor), login_token: token };
    if (body.confirmed) visitor.askedBy = nameBrowser(request, reply); // asked once, not at each step

    const answer = letIn(visitor, body, request, reply);
    visitors.delete(token); // only now: a name that is taken may be tried again
    return answer;
  });

  api.post<{ Body: SocialLoginBody }>('/api/v1/users/login_with_social_network', async (request, reply) => {
    const { google_token, facebook_token, facebook_code, apple_token } = request.body;
    const email = String(google_token ?? facebook_token ?? facebook_code ?? apple_token ?? '').trim();
    if (!emailRegex.test(email))
      refuse(
        "We couldn't check this account. Please try again.",
        'Không kiểm tra được tài khoản này. Vui lòng thử lại.',
      );
    return letIn({ email, askedBy: nameBrowser(request, reply) }, {}, request, reply);
  });

  /** Whose address is proven is signed in, or asked for what is still missing. */
  function letIn(visitor: Visitor, body: LoginBody, request: FastifyRequest, reply: FastifyReply) {
    const known = users.byEmail(visitor.email);
    const answer = known ? welcomeBack(known, visitor, body) : register(visitor, body, request);
    if (!('record' in answer)) return answer;
    openSession(sandbox, answer, request, reply);
    endLinks(visitor.email);
    messageLimits(sandbox).forget(senderOf(request, visitor.email));
    return { status: 'logged_in', user: answer.record };
  }

  function welcomeBack(user: SandboxUser, visitor: Visitor, body: LoginBody) {
    if (user.isClosed)
      refuse(
        'This account was closed, as its owner asked. Write to our support team if you need something from it.',
        'Tài khoản này đã được đóng theo yêu cầu của chủ tài khoản. Hãy liên hệ bộ phận hỗ trợ nếu bạn cần.',
        'account_closed',
      );
    if (!user.record.policy_agreed && !body.policy_agreement)
      return { status: 'policy_agreement_required', login_token: admit(visitor) };
    user.record.policy_agreed = true;
    return user;
  }

  function register(visitor: Visitor, body: LoginBody, request: FastifyRequest) {
    const referral = referrals.get(request.ip);
    const username = String(body.username ?? visitor.username ?? '').trim();
    if (!username) return { status: 'username_required', login_token: admit(visitor), referral_code: referral };
    if (!usernameRegex.test(username))
      refuse(
        'A username has 3 to 20 lower-case letters, digits or underscores, and begins with a letter.',
        'Tên người dùng gồm 3 đến 20 chữ thường không dấu, chữ số hoặc dấu gạch dưới, và bắt đầu bằng chữ cái.',
      );
    if (speaksForUs(username))
      refuse('This username is reserved. Choose another one.', 'Tên này không được dùng. Hãy chọn tên khác.');
    if (users.all().some(({ record }) => record.username === username))
      refuse('This username is taken. Choose another one.', 'Tên này đã có người dùng. Hãy chọn tên khác.');
    if (users.all().some(({ record }) => isMistakenFor(record.username, username)))
      refuse(
        "This username looks like another trader's. Choose another one.",
        'Tên này dễ bị nhầm với tên của người khác. Hãy chọn tên khác.',
      );
    if (!body.policy_agreement) refuse('Agree to the terms first.', 'Hãy đồng ý với điều khoản trước.');

    const sender = String(body.new_referral_code_or_username ?? body.referrer_username ?? '');
    const referrer = sender ? byReferral(sender) : undefined;
    if (sender && !referrer)
      refuse(
        "We can't find anyone with this username or referral code.",
        'Không có người dùng nào có tên hoặc mã giới thiệu này.',
      );
    if (!sender && referral && !visitor.username)
      return {
        status: 'referral_suggested',
        login_token: admit({ ...visitor, username }),
        suggested_referral_code_or_username: referral,
      };
    // Whoever came by one of a user's links counts under that one.
    const code = referral && byReferral(referral) === referrer ? referral : sender;
    referrals.delete(request.ip); // it brought this newcomer; the next one comes on their own
    const newcomer = users.add({
      ...{ email: visitor.email, username, level: 0 },
      country_code: countryOf(request) ?? 'vn',
    });
    if (referrer) invitations(sandbox).name(newcomer, referrer, code);
    gifts(sandbox).claimAll(newcomer);
    return newcomer;
  }

  api.post<{ Body: { country_code?: string } }>('/api/v1/users/agree_site_country_policy', async request => {
    const { record } = signedIn(request);
    record.agreed_site_countries = [...(record.agreed_site_countries ?? []), String(request.body.country_code)];
    return { user: record };
  });

  operator.add({
    name: 'new-policy',
    group: 'Accounts',
    label: 'Ask a user to agree to the terms again, at the next login',
    fields: { username: 'linh' },
    run: ({ username }) => {
      users.named(username).record.policy_agreed = false;
    },
  });

  api.post<{ Body: { referral_code?: string; referralCode?: string } }>(
    '/api/v1/referral_trackings/ip',
    async ({ body, ip }) => {
      const code = String(body.referral_code ?? body.referralCode ?? '');
      const sender = byReferral(code);
      if (!sender) missing("This referral link doesn't work.", 'Liên kết giới thiệu này không dùng được.');
      referrals.set(ip, code);
      const campaign = campaigns.of(sender.record.country_code);
      return {
        referral_code: code,
        referrer_username: sender.record.username,
        ...(campaign && {
          coin_currency: campaign.coin_currency,
          trade_volume_target1_amount: campaign.trade_volume_target1_amount,
        }),
      };
    },
  );
};
