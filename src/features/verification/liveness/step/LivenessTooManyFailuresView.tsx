/*
 * The end of the road after too many failed tries. The text field is kept locally; the button
 * sends it as feedback if there is any, and then asks for another verification method. While that
 * change is under way, the flag from the slice disables the button.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { TextareaInput } from '@/ui/classic/TextareaInput';
import { Button } from '@/ui/kit/Button';
import { changeVerifyMethod, submitLivenessDetectionFeedback } from '../actions';
import { verifyWithLdkyc } from '../slice';

/** Nobody has to try for ever: what went wrong, in their words, and another way. */
export function LivenessTooManyFailuresView() {
  const dispatch = useDispatch();
  const { changeVerifyMethodSubmiting } = useSelector(verifyWithLdkyc.select);
  const [feedbackContent, setFeedbackContent] = useState('');
  const change = () => {
    // Spaces alone are not sent, but other text goes out as typed, untrimmed. Writing nothing
    // doesn't block the change.
    if (feedbackContent.trim())
      dispatch(
        submitLivenessDetectionFeedback({
          score: 0,
          feedbackContent,
          feedbackCategory: 'liveness_detection_failed',
        }),
      );
    // Doesn't wait for the feedback, so its outcome can't hold up the change of method.
    dispatch(changeVerifyMethod());
  };
  return (
    <>
      <Alert variant="danger">{translate('ekyc_too_many_failed_message')}</Alert>
      <TextareaInput
        name="feedback_content"
        rows={4}
        size="lg"
        placeholder={translate('feedback_placeholder')}
        value={feedbackContent}
        onChange={event => setFeedbackContent(event.target.value)}
      />
      <Button
        fullWidth
        disabled={changeVerifyMethodSubmiting}
        title={translate('change_to_another_verification_method')}
        onPress={change}
      />
    </>
  );
}
