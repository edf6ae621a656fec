/*
 * Puts together all that belongs to a lesson: a card that shows either the text or the quiz, then
 * the feedback and the discussion. One piece of state says which part is up, and every switch goes
 * through `show`. The result of the last answer comes from the slice and not from the quiz, so it
 * shows above whichever part is open.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { scrollIntoView } from '@/ui/base/scrollIntoView';
import { Alert } from '@/ui/components/Alert';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { LessonFeedback } from '../feedback/LessonFeedback';
import type { MlmLesson } from '../records';
import { LessonDiscussion } from '../sharings/LessonDiscussion';
import { selectLessonDetail } from '../slice';
import { LessonDone } from './done/LessonDone';
import { useCongratulation } from './done/useCongratulation';
import { LessonInfoBlock } from './LessonInfoBlock';
import { LessonQuiz } from './quiz/LessonQuiz';

interface Props {
  mlmLesson: MlmLesson;
  /** Where the page is called something else, the lesson says its own name. */
  isTitled?: boolean;
}

/**
 * 'text again' shows the same text as 'text', with a warning above it; only the quiz leads there,
 * through `onReadAgain`.
 */
type Part = 'text' | 'questions' | 'text again';

/** A lesson: first what it teaches, then its questions, and what people write about it. */
export function LessonPanel({ mlmLesson, isTitled = false }: Props) {
  // Text and quiz take turns and are not both mounted, so whatever the quiz keeps in component
  // state is gone once the reader returns to the text.
  const [part, setPart] = useState<Part>('text');
  const top = useRef<View>(null);
  // The button that switches stands below the content, so without the scroll the reader could land
  // in the middle of the next part.
  const show = (next: Part) => {
    setPart(next);
    scrollIntoView(top.current);
  };
  // Left out of the answer once everything was right; whoever comes back later reads the lesson as before.
  const isJustDone = useSelector(selectLessonDetail).wrongAnswerIds === undefined;
  // Only a missing list counts as done: an empty one gives false. The hook gets the flag as an
  // argument because it must run on every render. In the native app the card leaves `LessonDone`
  // out.
  useCongratulation(mlmLesson, isJustDone);
  return (
    <View ref={top}>
      <Card style={styles.card}>
        {isTitled && (
          <VText heading={2} type="h3">
            {mlmLesson.title}
          </VText>
        )}
        {part === 'text again' && <Alert variant="warning">{translate('lesson_read_again')}</Alert>}
        {isJustDone && !isNativeApp && <LessonDone mlmLesson={mlmLesson} />}
        {part === 'questions' ? (
          <>
            <LessonQuiz mlmLesson={mlmLesson} onReadAgain={() => show('text again')} />
            <Button type="text" title={translate('lesson_back_to_text')} onPress={() => show('text')} />
          </>
        ) : (
          <>
            <LessonInfoBlock mlmLesson={mlmLesson} />
            <Button
              type={mlmLesson.completed ? 'light' : 'primary'}
              title={translate(mlmLesson.completed ? 'lesson_see_answers' : 'lesson_to_questions')}
              onPress={() => show('questions')}
            />
          </>
        )}
      </Card>
      <LessonFeedback mlmLesson={mlmLesson} />
      <LessonDiscussion mlmLesson={mlmLesson} />
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 16 } });
