/*
 * Draws one answer for reading only, without any press handler. A right answer gets a labelled
 * check mark, bold type and a darker colour. The mark's column keeps its width of 20 when empty,
 * so that right and wrong answers start at the same place.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { VText } from '@/ui/kit/VText';
import type { MlmQuestion } from '../../records';

/** An answer to read: the right ones have a mark. */
export const AnswerLine = ({ content, correct }: MlmQuestion['answers'][number]) => (
  <View style={styles.line}>
    <View style={styles.mark}>
      {correct && (
        <Icon icon="check" size={20} color="green500" accessibilityLabel={translate('question_right_answer')} />
      )}
    </View>
    <VText type="l2" bold={correct} color={correct ? 'text800' : 'text600'} style={styles.words}>
      {content}
    </VText>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  mark: { width: 20 },
  words: { flexShrink: 1 },
});
