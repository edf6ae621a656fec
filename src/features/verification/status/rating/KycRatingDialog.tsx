/*
 * Collects a star score and an optional text in a dialog and sends them through the store. The
 * dispatched action carries a callback, which the saga in routine.ts calls with true or false, and
 * the dialog turns that into a thank-you toast plus `onSent`, or into an error line. Score and
 * text sit in local state, so a failed attempt leaves them in place for another try.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { Input } from '@/ui/kit/Input';
import { VText } from '@/ui/kit/VText';
import { submitKycRating } from './actions';
import { Stars } from './Stars';

interface KycRatingDialogProps {
  isOpened: boolean;
  onClose(): void;
  /** The rating has arrived. */
  onSent(): void;
}

/** Asks how it went to prove who one is. What was typed stays until it has arrived. */
export function KycRatingDialog({ isOpened, onClose, onSent }: KycRatingDialogProps) {
  const dispatch = useDispatch();
  const [score, setScore] = useState(0);
  const [feedbackContent, setFeedbackContent] = useState('');
  const [hasFailed, setFailed] = useState(false);

  const send = async () => {
    // The second argument ends up in the action's meta, and the saga calls it when the request
    // ends. `watchKycRating` has to be running, or this promise stays pending.
    const hasArrived = await new Promise<boolean>(resolve => {
      dispatch(submitKycRating({ score, feedbackContent }, resolve));
    });
    // A later success also clears the error line of an earlier failure.
    setFailed(!hasArrived);
    if (!hasArrived) return;
    noticeSuccess(translate('kyc_rating_thanks'));
    onSent();
  };
  return (
    <ConfirmDialog
      testID="kyc-rating-dialog"
      isOpened={isOpened}
      title={translate('kyc_rating_title')}
      body={
        <View style={{ gap: 16 }}>
          <Stars score={score} onChange={setScore} />
          <Input
            multiline
            id="kyc-rating"
            label={translate('kyc_rating_comment')}
            value={feedbackContent}
            onChangeText={setFeedbackContent}
          />
          {hasFailed && <VText color="red500">{translate('kyc_rating_not_sent')}</VText>}
        </View>
      }
      cancelText={translate('buttonCancel')}
      confirmText={translate('kyc_rating_send')}
      disableConfirmButton={score === 0}
      onConfirm={send}
      onClose={onClose}
    />
  );
}
