import { useStateGo } from '@/core/location';
import { DocumentsInReview } from '@/features/verification/DocumentsInReview';
import { translate } from '@/i18n';
import { IconWithText } from '@/ui/classic/IconWithText';
import { Button } from '@/ui/kit/Button';
import { useIsInReview } from './useNeedVerified';

export function VerifyFirst() {
  const stateGo = useStateGo();
  if (useIsInReview()) return <DocumentsInReview />;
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
