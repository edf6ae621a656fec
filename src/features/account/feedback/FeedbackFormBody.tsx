/*
 * Draws the answers as radio buttons with a text box below them. The parent owns both values: each
 * choice or keystroke goes up through a callback and comes back as a prop. The box is always
 * there; its label says whether the comment is optional.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Radio } from '@/ui/classic/Radio';
import { Input } from '@/ui/kit/Input';
import { OTHER_FEEDBACK_VALUE } from './actions';

/**
 * The routine sends `value` to the server as the score, so changing a number changes what is
 * reported. The values must differ from one another, as they are also the React keys and decide
 * which button is selected.
 */
const answers = [
  { value: 5, label: 'feedback_easy' },
  { value: 3, label: 'feedback_slow' },
  { value: 2, label: 'feedback_unclear' },
  { value: OTHER_FEEDBACK_VALUE, label: 'feedback_other' },
] as const;

interface Props {
  /** Absent until one is chosen. */
  feedbackId?: number;
  onSelect: (feedbackId: number) => void;
  feedbackContent: string;
  onChangeContent: (text: string) => void;
}

/** How it went, in one of a few answers or in one's own words. */
export const FeedbackFormBody = ({ feedbackId, onSelect, feedbackContent, onChangeContent }: Props) => (
  <View style={styles.form}>
    <View role="radiogroup" aria-label={translate('feedback_title')}>
      {answers.map(({ value, label }) => (
        <Radio key={value} value={value} label={translate(label)} selected={value === feedbackId} onClick={onSelect} />
      ))}
    </View>
    <Input
      multiline
      id="feedback-content"
      label={translate(feedbackId === OTHER_FEEDBACK_VALUE ? 'feedback_comment' : 'feedback_comment_optional')}
      value={feedbackContent}
      onChangeText={onChangeContent}
    />
  </View>
);

const styles = StyleSheet.create({ form: { gap: 16 } });
