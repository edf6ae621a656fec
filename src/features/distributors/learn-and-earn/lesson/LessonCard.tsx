/*
 * Shows one lesson in a card that holds either the text or the questions, and swaps them in place.
 * Which of the two is shown is local state, while the sign that the lesson was just finished comes
 * from the store, so handing in answers in the quiz changes this card through the slice. Each
 * later change of either moves the view back to the top of the card.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { useScrollView } from '@/ui/base/ScrollViewContext';
import { scrollIntoView } from '@/ui/base/scrollIntoView';
import { useNextFocus } from '@/ui/base/useNextFocus';
import { Alert } from '@/ui/classic/Alert';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import type { MlmLesson } from '../records';
import { selectLessonDetail } from '../slice';
import { LessonDone } from './done/LessonDone';
import { useCongratulation } from './done/useCongratulation';
import { LessonInfoBlock } from './LessonInfoBlock';
import { LessonQuiz } from './quiz/LessonQuiz';

interface Props {
  mlmLesson: MlmLesson;
  isTitled?: boolean;
}

/** First what the lesson teaches, then, in its place, the questions. */
export function LessonCard({ mlmLesson, isTitled = false }: Props) {
  // 'text again' shows the same text as 'text' with a warning above it. Only the quiz sets it,
  // through onReadAgain; the back button sets plain 'text'.
  const [part, setPart] = useState<'text' | 'questions' | 'text again'>('text');
  // Left out of the answer once everything was right; whoever comes back later reads the lesson as before.
  const isJustDone = useSelector(selectLessonDetail).wrongAnswerIds === undefined;
  // On native this opens a separate screen, which is why LessonDone is drawn below only when not
  // native.
  useCongratulation(mlmLesson, isJustDone);

  // What takes the place of a long text begins where that began, not where the button was.
  const top = useNextFocus(`${part} ${isJustDone}`);
  const screen = useScrollView();
  // A ref, because changing it must not render again. It is true for the first run of the effect,
  // so opening the lesson doesn't scroll; going from 'text' to 'questions' then does.
  const isFirst = useRef(true);
  useEffect(() => {
    if (!isFirst.current) {
      scrollIntoView(top.ref.current);
      screen?.current?.scrollTo({ y: 0 });
    }
    isFirst.current = false;
  }, [part, isJustDone]);

  // A completed lesson without questions gets no button, as there are no answers to see. An
  // unfinished one without questions keeps it, because LessonQuiz is where it can be finished.
  return (
    <View {...top}>
      <Card style={styles.card}>
        {isTitled && (
          <VText heading={2} type="h3">
            {mlmLesson.title}
          </VText>
        )}
        {isJustDone && !isNativeApp && <LessonDone mlmLesson={mlmLesson} />}
        {part === 'text again' && <Alert variant="warning">{translate('lesson_read_again')}</Alert>}
        {part === 'questions' ? (
          <>
            <LessonQuiz mlmLesson={mlmLesson} onReadAgain={() => setPart('text again')} />
            <Button key="back" type="text" title={translate('lesson_back_to_text')} onPress={() => setPart('text')} />
          </>
        ) : (
          <>
            <LessonInfoBlock mlmLesson={mlmLesson} />
            {(!mlmLesson.completed || mlmLesson.mlm_questions.length > 0) && (
              <Button
                type={mlmLesson.completed ? 'light' : 'primary'}
                title={translate(mlmLesson.completed ? 'lesson_see_answers' : 'lesson_to_questions')}
                onPress={() => setPart('questions')}
              />
            )}
          </>
        )}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 16 } });
