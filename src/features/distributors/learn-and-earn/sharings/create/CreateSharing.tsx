/*
 * Renders the form for a new story or question and sends it off. The text, its sending state and
 * the trimming lie in useTextToSend; the validator is picked by kind and runs on the raw text at
 * each render. A valid text leaves as createSharing, along with the callback through which the
 * routine reports success or failure. Until the field counts as touched, a problem isn't marked as
 * an error.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { TextareaInput } from '@/ui/classic/TextareaInput';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { Button } from '@/ui/kit/Button';
import { useTextToSend } from '@/ui/shared/discussion/useTextToSend';
import { createSharing } from '../actions';
import { validateQuestion, validateSharing } from './validateSharing';

interface Props {
  lessonId: number;
  forQuestion: boolean;
}

/** Where a story or a question is written. */
export function CreateSharing({ lessonId, forQuestion }: Props) {
  const dispatch = useDispatch();
  const [isTouched, setTouched] = useState(false);
  // Runs when a text is really sent, so a field that is emptied afterwards doesn't start out
  // marked as wrong.
  const field = useTextToSend((content, callback) => {
    setTouched(false);
    dispatch(createSharing({ content, mlm_lesson_id: lessonId, is_question: forQuestion, callback }));
  });
  const problem = (forQuestion ? validateQuestion : validateSharing)({ sharing: field.text }).sharing;
  // A text of 350 spaces is long enough for a story but has no content, so it is cleared instead
  // of sent.
  const submit = () => {
    if (problem) setTouched(true);
    else if (field.content) field.submit();
    else field.setText('');
  };
  // Questions have the same words in every language.
  const placeholder = forQuestion ? 'Chia sẽ nghi vấn' : translate('share_story_of_enlightenment_placeholder');
  return (
    <View testID="sharing-create">
      <VerticalLayout testID="create-sharing-form" itemSpacing="sm">
        <TextareaInput
          label={translate(forQuestion ? 'sharing_your_question' : 'sharing_your_story')}
          placeholder={placeholder}
          rows={3}
          value={field.text}
          disabled={field.isSending}
          hasError={isTouched && Boolean(problem)}
          message={problem}
          onChange={({ nativeEvent }) => field.setText(nativeEvent.text)}
          onBlur={() => setTouched(field.text !== '')}
        />
        <Button
          size="small"
          align="right"
          title={translate('submit_sharing')}
          disabled={!field.text}
          loading={field.isSending}
          onPress={submit}
        />
      </VerticalLayout>
    </View>
  );
}
