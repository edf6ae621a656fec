/*
 * Pages through a list of questions one at a time, with nothing but the position held in local
 * state. A button moves that position by one and is drawn only where there is a neighbour to go
 * to.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import type { MlmQuestion } from '../../records';
import { QuestionView } from './QuestionView';

/** The questions with their answers, one after the other, to read again. */
export function QuestionsPreview({ mlmQuestions }: { mlmQuestions: MlmQuestion[] }) {
  const [index, setIndex] = useState(0);
  const question = mlmQuestions[index];
  // An empty list has nothing at 0, and a list that has shrunk below the index has nothing there
  // either: both draw nothing.
  if (!question) return null;
  // Of three questions, index 0 offers only the next one, index 1 both ways and index 2 only the
  // previous one.
  const step = (title: 'previous_question' | 'next_question', by: number) => (
    <Button
      type="light"
      size="small"
      borderColor="gray300"
      title={translate(title)}
      onPress={() => setIndex(index + by)}
    />
  );
  return (
    <View style={styles.preview}>
      <QuestionView index={index} question={question} inPreviewMode />
      <View style={styles.steps}>
        <View>{index > 0 && step('previous_question', -1)}</View>
        <View>{index < mlmQuestions.length - 1 && step('next_question', 1)}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  preview: { gap: 16 },
  steps: { flexDirection: 'row', justifyContent: 'space-between' },
});
