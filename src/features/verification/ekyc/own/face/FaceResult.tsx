/*
 * Shows one of three things, asked in this order: the pictures have arrived and can be handed in,
 * they are still being sent, or they weren't sent and somebody has to choose. Arrival wins over an
 * earlier doubt or failure.
 */
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { HandIn } from '../HandIn';
import { TwoButtons } from '../TwoButtons';
import { FaceView } from './FaceView';

interface Props {
  hasArrived: boolean;
  hasFailed: boolean;
  /** Why the pictures have not been sent yet. */
  doubt?: string;
  isHandingIn: boolean;
  send(): void;
  onRetake(): void;
  onContinue(): void;
}

/** What becomes of the pictures, until they are handed in. */
export function FaceResult({ hasArrived, hasFailed, doubt, isHandingIn, send, onRetake, onContinue }: Props) {
  if (hasArrived)
    return (
      <FaceView
        loading
        success
        prompt={translate('ekyc_face_ready')}
        description={translate('ekyc_only_reviewers')}
        footer={<HandIn isReady isSending={isHandingIn} onPress={onContinue} />}
      />
    );
  // With neither a doubt nor a failure the pictures count as on their way, so there is nothing to
  // press.
  if (!doubt && !hasFailed) return <FaceView loading prompt={translate('document_sending')} />;
  const retake = { title: translate('ekyc_retake'), onPress: onRetake };
  const sendThem = { title: translate(doubt ? 'document_send_anyway' : 'document_send_again'), onPress: send };
  // The stronger button is the likelier remedy: a new picture when there is a doubt about this
  // one, sending again when just the sending failed. If both are set, the doubt decides.
  const [next, other] = doubt ? [retake, sendThem] : [sendThem, retake];
  return (
    <FaceView
      prompt={translate('ekyc_face_not_sent')}
      description={doubt ?? translate('exchange_not_reached')}
      footer={
        <TwoButtons>
          <Button fullWidth type="light" {...other} />
          <Button fullWidth {...next} />
        </TwoButtons>
      }
    />
  );
}
