/*
 * Draws a numbered question with its answers, either to read or to choose from. The choice belongs
 * to the parent: a press hands a new record to onChoose and changes nothing here.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import type { MlmQuestion } from '../../records';
import { AnswerChoice } from './AnswerChoice';
import { AnswerLine } from './AnswerLine';

/**
 * Keyed by answer position from 0. An answer that was unticked stays in it as false, so read the
 * values and not just the keys.
 */
type Chosen = Record<number, boolean>;

interface Props {
  /** Its place in the lesson, from 0. */
  index: number;
  question: MlmQuestion;
  /** Only shown, with its correct answers. */
  inPreviewMode?: boolean;
  chosen?: Chosen;
  disabled?: boolean;
  onChoose?(chosen: Chosen): void;
}

/** A question with its answers. Where one answer is right, a new choice takes the place of the last. */
export function QuestionView({ index, question, inPreviewMode = false, chosen = {}, disabled, onChoose }: Props) {
  const { content, answers } = question;
  // With one right answer or none, the question acts as a single choice.
  const hasSeveral = answers.filter(({ correct }) => correct).length > 1;
  return (
    <View style={styles.question} role={hasSeveral || inPreviewMode ? 'group' : 'radiogroup'} aria-label={content}>
      <VText heading={3} type="h5">
        {`${index + 1}. ${content}`}
      </VText>
      {hasSeveral && !inPreviewMode && <VText color="text600">{translate('question_several_answers')}</VText>}
      {answers.map((answer, position) => {
        if (inPreviewMode) return <AnswerLine key={position} {...answer} />;
        // With several, {0: true} and a press on 2 give {0: true, 2: true}, and a press on 0 gives
        // {0: false}. With a single choice, spreading false adds nothing, so a press on 2 gives
        // just {2: true}.
        const isChosen = Boolean(chosen[position]);
        return (
          <AnswerChoice
            key={position}
            content={answer.content}
            isChosen={isChosen}
            isOneOfSeveral={hasSeveral}
            disabled={disabled}
            onPress={() => onChoose?.({ ...(hasSeveral && chosen), [position]: !hasSeveral || !isChosen })}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ question: { gap: 4 } });
