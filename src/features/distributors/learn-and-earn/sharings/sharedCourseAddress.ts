import { siteAddress } from '@/core/env/siteAddress';
import type { CurrentUserRecord } from '@/core/session/records';
import { formatLaeReferralLink, referralLink } from '@/features/wallet/dashboard/links';
import { buildLocation, makeRouteAction } from '@/navigation';

/** The link of a course that says who has sent it. Who has no such link shares the course's own page. */
export function sharedCourseAddress(courseId: string | number, user?: CurrentUserRecord) {
  const code = user?.default_referral_link?.code;
  if (user && code) return formatLaeReferralLink(referralLink(user, { code }), courseId);
  const page = makeRouteAction({ type: 'root.mlmTrainingCourseDetail', toParams: { id: courseId } });
  return siteAddress() + buildLocation(page).pathname;
}
