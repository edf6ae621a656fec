import { useServerEnv } from '@/core/env';
import { useCurrentUser } from '@/core/session';

/** Whether the user may be asked: in their country, and unless they have said no. */
function useMayAsk(feature: 'rate_web_app' | 'mobile_in_app_review') {
  const user = useCurrentUser();
  const countries = useServerEnv<string[]>(`${feature}_feature_allowed_country_codes`, []);
  if (!user || user.settings?.[`hide_${feature}`] === true) return false;
  return countries.includes('all') || countries.includes(user.doc_country ?? '');
}

/** For a review of us in the browser. Nobody writes two. */
export function useShowRateApp() {
  const mayAsk = useMayAsk('rate_web_app');
  return useCurrentUser()?.web_app_reviewed !== true && mayAsk;
}

/** For a review of the phone's app. */
export const useShowInAppReview = () => useMayAsk('mobile_in_app_review');
