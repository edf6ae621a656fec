/*
 * Sends a user who still has to be verified to the right verification page. The user's record
 * decides twice: whether there is anything to send at all, and which state the button opens.
 */
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { hasDocumentsToSend } from '@/features/verification/hasDocumentsToSend';
import { NothingToSend } from '@/features/verification/NothingToSend';
import { verificationPage } from '@/features/verification/verificationPage';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';

/** We turn nothing off for somebody whom we don't know yet. */
export function VerifyFirst() {
  const stateGo = useStateGo();
  const user = useCurrentUser();
  // Comes before the button, so that nobody is led to a page where they have nothing to send.
  if (!hasDocumentsToSend(user)) return <NothingToSend />;
  return (
    <>
      <VText color="text600">{translate('recovery_verify_first')}</VText>
      <Button
        fullWidth
        title={translate('recovery_verify_now')}
        onPress={() => stateGo({ type: verificationPage(user) })}
      />
    </>
  );
}
