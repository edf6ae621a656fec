import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { levelCode } from '../../levelCode';
import { AboutPage } from '../AboutPage';
import { BuyingLimits } from './BuyingLimits';
import { LevelsOpen } from './LevelsOpen';
import { Market } from './Market';
import { YourVerifiedLevel } from './YourVerifiedLevel';

/** Up to here a level comes by proving something, above by trading. */
const LAST_TO_VERIFY = 3;

/** What each level allows, and the way to the next one. */
export function KycQuotaPage() {
  const stateGo = useStateGo();
  const user = useCurrentUser();
  const { level = 0 } = user ?? {};
  const nextStep = level < LAST_TO_VERIFY && (
    <Button fullWidth title={translate('main_title_kyc')} onPress={() => stateGo({ type: 'root.kyc' })} />
  );
  return (
    <AboutPage title="kyc_quota_title" testID="kyc-quota" nextStep={nextStep}>
      {user && <YourVerifiedLevel verifiedLevel={levelCode(level)} />}
      <LevelsOpen />
      <BuyingLimits />
      <Market />
    </AboutPage>
  );
}
