import { areIpAddresses } from '@/features/account/settings/vpn-access/addresses';
import { said } from '../core/languages';
import { refuse } from '../core/refuse';
import { Refusal, type SandboxFeature, signedIn } from '../core/sandbox';
import { standing } from '../p2p/whoTrades';
import { accountSafety } from './accountSafety';
import { authenticator } from './authenticator';
import { devices } from './devices';

type Body<Fields> = { Body: Partial<Fields> };

/** A locked account still lets its owner look, leave, throw others out, write to us, and say that they have paid for a trade. */
const OPEN_WHILE_LOCKED =
  /^\/api\/v1\/(users\/logout|trusted_devices\/(logout_others|\d+\/logout)$|notifications\/|requests\/|customer_ratings\/|messages$|trades\/\w+\/mark_as_paid$)/;

/** What keeps others out of an account: from where it opens, a code in our mails, and the lock for emergencies. */
export const protection: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const codes = authenticator(sandbox);
  const safety = accountSafety(sandbox);

  api.post<Body<{ authy_code: string }>>('/api/v1/vpn_access/enable', async request => {
    const user = signedIn(request);
    if (codes.accepts(request, request.body.authy_code)) {
      user.record.vpn_access = true;
      safety.tell(user, said('Your account opens through a VPN now', 'Từ nay có thể mở tài khoản của bạn qua VPN'));
    }
    return { vpn_access: user.record.vpn_access === true };
  });
  api.post('/api/v1/vpn_access/disable', async request => {
    signedIn(request).record.vpn_access = false;
    return true;
  });
  api.post<Body<{ ips: string }>>('/api/v1/vpn_access/whitelist_ips', async request => {
    const user = signedIn(request);
    const ips = String(request.body.ips ?? '');
    if (ips !== 'any' && !areIpAddresses(ips))
      refuse('Enter IP addresses like 1.0.0.1.', 'Hãy nhập địa chỉ IP, ví dụ 1.0.0.1.');
    user.record.whitelist_vpn_ips = ips;
    safety.tell(
      user,
      said('The addresses that may open your account were changed', 'Đã đổi các địa chỉ IP được mở tài khoản của bạn'),
    );
    return true;
  });

  api.post<Body<{ anti_phishing_code: string; authy_code: string }>>(
    '/api/v1/anti_phishing_code/create',
    async request => {
      const user = signedIn(request);
      const code = String(request.body.anti_phishing_code ?? '');
      if (!/^[\da-z]{4,20}$/i.test(code))
        refuse('Use 4 to 20 letters or digits.', 'Hãy dùng từ 4 đến 20 chữ cái không dấu hoặc chữ số.');
      if (!codes.accepts(request, request.body.authy_code)) return { wrong_authy: true };
      // With the code that its owner knows: a stranger's would prove nothing.
      safety.tell(user, said('The code in our emails was changed', 'Mã trong email của chúng tôi đã thay đổi'));
      user.antiPhishingCode = code;
      user.record.anti_phishing_code = `${code.slice(0, 2)}${'*'.repeat(code.length - 2)}`;
      return { success: true };
    },
  );

  /** Only the device in hand stays, so that its owner can write to us. */
  api.post('/api/v1/users/ban', async request => {
    const user = signedIn(request);
    user.record.status = 'banned';
    standing(sandbox).changed(user);
    devices(sandbox).logOutOthers(user, request);
    return user.record;
  });
  api.addHook('preHandler', async ({ method, url, user }) => {
    if (method === 'GET' || user?.record.status !== 'banned') return;
    if (!url.startsWith('/sandbox/') && !OPEN_WHILE_LOCKED.test(url))
      throw new Refusal(
        403,
        said(
          'Your account is locked. Write to our support team to open it again.',
          'Tài khoản của bạn đang bị khóa. Hãy liên hệ bộ phận hỗ trợ để mở lại.',
        ),
      );
  });
};
