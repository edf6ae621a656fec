/*
 * Offers one button that leads on from the basic documents: to the advanced documents while the
 * user's status is not yet KYC eligible and that page is built, otherwise to the KYC page.
 */
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/app-state';
import { selectUserDocStatus } from '@/core/session';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { Button } from '@/ui/kit/Button';
import { isKycEligibleStatus } from '../../isKycEligibleStatus';

/** Basic documents are half the way; the other half can follow right away. */
export function ToNextLevel() {
  const stateGo = useStateGo();
  const isAtEnd = isKycEligibleStatus(useSelector(selectUserDocStatus));
  const type = isAtEnd || !isBuilt('root.verifyAdvancedDocuments') ? 'root.kyc' : 'root.verifyAdvancedDocuments';
  // The fallback 'root.kyc' can be unbuilt too; then no button is shown.
  if (!isBuilt(type)) return null;
  const title = translate(type === 'root.kyc' ? 'documents_see_levels' : 'documents_to_next_level');
  return <Button fullWidth title={title} onPress={() => stateGo({ type })} />;
}
