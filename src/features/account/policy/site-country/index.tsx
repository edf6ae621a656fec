/** Some countries want their market's users to accept the terms once more. */
import { useServerEnv } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';

// A page pays for the question only where somebody has to be asked.
const Dialog = later(async () => {
  const [{ SiteCountryPolicyDialog }, { siteCountryPolicyFeature }] = await Promise.all([
    import('./SiteCountryPolicyDialog'),
    import('./feature'),
    loadWords('account'),
  ]);
  await getStore()?.addFeature(siteCountryPolicyFeature);
  return SiteCountryPolicyDialog;
}, null);

export default function SiteCountryPolicyPopup() {
  const country = useServerEnv('current_country', '');
  const isRequired = useServerEnv('site_country_policy_required', false);
  const user = useCurrentUser();
  const mustAsk = isRequired && user && !user.agreed_site_countries?.includes(country);
  return mustAsk ? <Dialog country={country} /> : null;
}
