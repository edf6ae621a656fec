/*
 * Tells the user whether they must be verified before they can have an API key, and offers the one
 * step that comes next. An unverified user goes to the page that verificationPage picks, or sees
 * NothingToSend if they have no documents to send. Everybody else goes on to the key settings.
 */
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { hasDocumentsToSend } from '@/features/verification/hasDocumentsToSend';
import { NothingToSend } from '@/features/verification/NothingToSend';
import { verificationPage } from '@/features/verification/verificationPage';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { useNeedVerified } from '../useNeedVerified';

/** Says why we must know who has a key, and leads to the next step. Whoever is not signed in does that first. */
export function ApiKeyProceedPage() {
  const stateGo = useStateGo();
  const user = useCurrentUser();
  // Without a user this is false, so someone signed out gets the "ready" text and the button to
  // the key settings. The hook stands first so that it runs at every render.
  const isUnknown = useNeedVerified() && user !== undefined;
  return (
    <ContainerCompact testID="api-key-proceed">
      <PageHead title={translate('main_title_generate_api_key_proceed')} />
      <Card style={{ gap: 16 }}>
        <VText>{translate(isUnknown ? 'api_proceed_verify' : 'api_proceed_ready')}</VText>
        {isUnknown && !hasDocumentsToSend(user) ? (
          <NothingToSend />
        ) : (
          <Button
            fullWidth
            title={translate(isUnknown ? 'recovery_verify_now' : 'continue')}
            onPress={() => stateGo({ type: isUnknown ? verificationPage(user) : 'root.settings.api_key' })}
          />
        )}
      </Card>
    </ContainerCompact>
  );
}
