import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '@/core/env/globals';
import type { CurrentUserRecord } from '@/core/session/records';
import { buildLocation } from '@/navigation';

/** Where a friend of the user joins, in the user's own country. Callers may add a query. */
export function referralLink(user: Pick<CurrentUserRecord, 'country_code'>, { code }: { code: string }) {
  const domain = SERVER_ENV.beta_domain ?? COIN_CURRENCY_CONFIG.domain ?? '';
  const payload = { country: user.country_code ?? SERVER_ENV.current_country, referral_code: code };
  return domain + buildLocation({ type: 'root.login_referral_join', payload, meta: { query: {} } }).pathname;
}

/** The same for one course of learn and earn. */
export const formatLaeReferralLink = (link: string, courseId: string | number) =>
  link && `${link}?course=${encodeURIComponent(courseId)}`;
