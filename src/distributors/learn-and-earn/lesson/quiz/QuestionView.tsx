/*
 * Draws one question as check boxes or as radio buttons, depending on how many of its answers are
 * correct. It keeps no choice of its own: each tap hands the whole new choice to `onChoose`, and
 * the mark changes only when the parent passes it back as `chosen`.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Radio } from '@/ui/components/Radio';
import { CheckBox } from '@/ui/kit/CheckBox';
import { VText } from '@/ui/kit/VText';
import type { MlmQuestion } from '../../records';

/**
 * By the position of the answer in the question, from 0. A missing position counts as not chosen.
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
  // Counted from the answers themselves: two correct ones make check boxes, one or none makes
  // radio buttons.
  const hasSeveral = answers.filter(({ correct }) => correct).length > 1;
  return (
    <View style={styles.question} role={hasSeveral ? 'group' : 'radiogroup'} aria-label={content}>
      <VText heading={3} type="h5">
        {`${index + 1}. ${content}`}
      </VText>
      {hasSeveral && !inPreviewMode && <VText color="text600">{translate('question_several_answers')}</VText>}
      {answers.map((answer, position) => {
        // The preview marks the correct answers and ignores `chosen`.
        const isChosen = inPreviewMode ? answer.correct : Boolean(chosen[position]);
        // With check boxes, a tap on 2 turns { 0: true } into { 0: true, 2: true }, and a second
        // tap leaves { 0: true, 2: false }, so a cleared answer stays as false. With radio buttons
        // the same first tap gives { 2: true } alone.
        const choose = () => onChoose?.(hasSeveral ? { ...chosen, [position]: !isChosen } : { [position]: true });
        const look = { disabled: disabled || inPreviewMode };
        return hasSeveral ? (
          <CheckBox
            key={position}
            {...look}
            checked={isChosen}
            title={answer.content}
            labelType="l2"
            onPress={choose}
          />
        ) : (
          <Radio
            key={position}
            {...look}
            value={position}
            selected={isChosen}
            label={answer.content}
            size={16}
            onClick={choose}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ question: { gap: 4 } });
