import { useStateGo } from '@/core/location';
import { NothingToSend } from '@/features/verification/NothingToSend';
import { translate } from '@/i18n';
import { IconWithText } from '@/ui/classic/IconWithText';
import { Button } from '@/ui/kit/Button';
import { useHasNothingToSend } from './useNeedVerified';

export function VerifyFirst() {
  const stateGo = useStateGo();
  if (useHasNothingToSend()) return <NothingToSend />;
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
