import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { isKycEligibleStatus } from '../../isKycEligibleStatus';
import { ToLevels } from '../../ToLevels';

/** After one thing was handed in: the next that can be proven, and at last the levels that it all brings. */
export function WayOn() {
  const stateGo = useStateGo();
  const user = useCurrentUser();
  if (!user?.phone_number_verified)
    return (
      <Button
        fullWidth
        title={translate('verify_phone_now')}
        onPress={() => stateGo({ type: 'root.phoneVerification' })}
      />
    );
  if (isKycEligibleStatus(user.basic_doc_status) && user.doc_status === 'empty')
    return (
      <Button
        fullWidth
        title={translate('documents_to_next_level')}
        onPress={() => stateGo({ type: 'root.verifyAdvancedDocuments' })}
      />
    );
  return <ToLevels />;
}
