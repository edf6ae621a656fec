import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { StatusSummaryPage } from './documents/wizard';
import { isUnfinished } from './isUnfinished';
import { nextDocuments } from './nextDocuments';
import { timeForDocuments } from './timeForDocuments';
import { VerificationPage } from './VerificationPage';

/**
 * For people who verify on another page: an old link, or a check that was changed meanwhile, led them here. Whoever has
 * handed in their documents there reads how they stand, and isn't asked for them again.
 */
export function OtherMethod({ isEmbedded }: { isEmbedded?: boolean }) {
  const stateGo = useStateGo();
  const user = useCurrentUser();
  const { page, areBasic, status } = nextDocuments(user);
  if (!isUnfinished(status))
    return <StatusSummaryPage status={status} isEmbedded={isEmbedded} moreFollows={areBasic} />;
  return (
    <VerificationPage
      testID="verify-elsewhere"
      title={translate('ekyc_identity_verification')}
      description={translate(timeForDocuments(page, user?.doc_country))}
      nextStep={
        <Button
          fullWidth
          title={translate('verify_now_button')}
          onPress={() => stateGo({ type: page, payload: { redirect: true } })}
        />
      }
    />
  );
}
