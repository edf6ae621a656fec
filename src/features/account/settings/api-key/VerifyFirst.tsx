/*
 * Stands in for the key list while the user is not verified, and leads to the proceed page if
 * there are documents to send.
 */
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { hasDocumentsToSend } from '@/features/verification/hasDocumentsToSend';
import { NothingToSend } from '@/features/verification/NothingToSend';
import { translate } from '@/i18n';
import { IconWithText } from '@/ui/classic/IconWithText';
import { Button } from '@/ui/kit/Button';

export function VerifyFirst() {
  const stateGo = useStateGo();
  // The user hook is called within the condition, ahead of the early return, so it runs at every
  // render.
  if (!hasDocumentsToSend(useCurrentUser())) return <NothingToSend />;
  return (
    <>
      <IconWithText icon="right-open">{translate('need_to_verify_for_using_api')}</IconWithText>
      <Button
        fullWidth
        title={translate('verify_now_button')}
        onPress={() => stateGo({ type: 'root.apiKeyProceed' })}
      />
    </>
  );
}
