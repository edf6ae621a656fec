import { useServerEnv } from '@/core/env';
import { useCurrentUser } from '@/core/session';

/** Whether the user may be asked for a review of us: in their country, and unless they have written one or said no. */
export function useShowRateApp() {
  const user = useCurrentUser();
  const countries = useServerEnv<string[]>('rate_web_app_feature_allowed_country_codes', []);
  if (!user || user.web_app_reviewed === true || user.settings?.hide_rate_web_app === true) return false;
  return countries.includes('all') || countries.includes(user.doc_country ?? '');
}
