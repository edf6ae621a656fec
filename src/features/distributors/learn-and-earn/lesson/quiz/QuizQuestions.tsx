/*
 * Shows the first open question, checks what was chosen and warns when it is wrong. The question
 * and the choices come from the store through useQuiz, while the wrong flag is local. A right
 * answer is sent to the server, and once it counts as passed the next open question takes its
 * place. With no question left, the button hands in the lesson, which is also the way to try again
 * after a failed hand-in.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useMissedMessages } from '@/core/socket';
import { translate } from '@/i18n';
import { useNextFocus } from '@/ui/base/useNextFocus';
import { Alert } from '@/ui/classic/Alert';
import { Button } from '@/ui/kit/Button';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import type { MlmLesson } from '../../records';
import { selectQuiz } from '../../slice';
import { fetchUserPassedQuestionIds } from './actions';
import { QuestionView } from './QuestionView';
import { QuizProgressBar } from './QuizProgressBar';
import { useQuiz } from './useQuiz';

/** So many wrong answers in a row say that the lesson should be read again. */
const MOST_WRONG = 3;

interface Props {
  mlmLesson: MlmLesson;
  onReadAgain(): void;
}

/** One open question at a time. When none is left, the lesson is handed in by itself. */
export function QuizQuestions({ mlmLesson, onReadAgain }: Props) {
  const dispatch = useDispatch();
  const quiz = useQuiz(mlmLesson);
  const { question, isBusy, error } = quiz;
  const [isWrong, setWrong] = useState(false);
  // While the flag stands, a press dispatches nothing and the count of wrong answers stays as it
  // is.
  const check = () => {
    if (!isWrong) setWrong(!quiz.answer()); // the same answer twice is one answer
  };
  const wrongInARow = useSelector(selectQuiz).continuousWrongAnswerCount;
  // Fires at 3, 6, 9 wrong answers in a row. 0 % 3 is 0 as well, so isWrong has to keep out the
  // first run and the return to 0 after a right answer.
  useEffect(() => {
    if (isWrong && wrongInARow % MOST_WRONG === 0) onReadAgain();
  }, [wrongInARow]);
  const askForPassed = () => void dispatch(fetchUserPassedQuestionIds(mlmLesson.id));
  // Asks again only while an error stands; the request clears that error as it starts.
  useMissedMessages(() => void (error && askForPassed()));
  const place = useNextFocus(question?.id);
  return (
    <View {...place} style={styles.quiz}>
      <QuizProgressBar current={quiz.passed} total={quiz.total} />
      {error && <LoadFailed isPart message={error} onReload={askForPassed} />}
      {question && (
        <QuestionView
          key={question.id}
          index={quiz.index}
          question={question}
          chosen={quiz.chosen}
          disabled={isBusy}
          onChoose={chosen => {
            // The new choice is still unchecked, so the warning goes and the next press counts
            // again.
            setWrong(false);
            quiz.choose(chosen);
          }}
        />
      )}
      {(isWrong || quiz.hasReopened) && (
        <View role="alert">
          <Alert variant="warning">{translate('question_wrong_answer')}</Alert>
        </View>
      )}
      <Button
        loading={isBusy}
        disabled={question && !Object.values(quiz.chosen).some(Boolean)}
        title={translate(question ? 'question_check' : 'lesson_finish')}
        onPress={question ? check : quiz.complete}
      />
    </View>
  );
}

const styles = StyleSheet.create({ quiz: { gap: 16 } });
