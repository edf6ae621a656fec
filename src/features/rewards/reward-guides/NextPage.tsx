/*
 * Buttons for the steps of a reward guide that lead to another page. Both move there first and
 * then call onLeave, with which the guide closes itself.
 */
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';

interface Props {
  onLeave(): void;
}

/**
 * A hook, so it has to be called while rendering; what it returns is the press handler.
 */
function useLeave(type: string, onLeave: () => void) {
  const stateGo = useStateGo();
  return () => {
    stateGo({ type });
    onLeave();
  };
}

export const VerifyNow = ({ needsDocument, onLeave }: Props & { needsDocument: boolean }) => (
  <Button
    size="small"
    title={translate(needsDocument ? 'verify_document_now' : 'verify_phone_now')}
    onPress={useLeave('root.kyc', onLeave)}
  />
);

export const ChatWithFriends = ({ onLeave }: Props) => (
  <Button
    type="light"
    size="small"
    title={translate('chat_with_them_now')}
    onPress={useLeave('root.referral_program.friends_and_earning_list', onLeave)}
  />
);
