/*
 * Draws the feedback form without keeping state: the chosen score, the text and whether the editor
 * is open come in as props, and taps and typing go back through handlers. Below the faces stands
 * one of three things: the editor, the stored feedback with its status and an edit button, or
 * nothing when there is neither. The editor wins over the stored feedback, and a failed submission
 * brings it back even if editingContent is false, so that the text can be sent again.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { TextareaInput } from '@/ui/classic/TextareaInput';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { type FeedbackScore, scores } from '../records';
import { FeedbackStatus } from './FeedbackStatus';
import type { TradeFeedbackFormProps } from './TradeFeedbackForm';

/**
 * Leaves out what TradeFeedbackForm uses itself for loading, the review dialog and the seller's
 * survey. A prop added to the form reaches this view unless it is listed here and also taken out
 * of the rest there.
 */
type FeedbackViewProps = Omit<
  TradeFeedbackFormProps,
  | 'isSeller'
  | 'fetchLoading'
  | 'fetchError'
  | 'onLoad'
  | 'isOpenedAppReview'
  | 'handleReviewSubmitted'
  | 'handleCloseAppReview'
>;

/**
 * The name is put together from the score, so each score needs an active and an inactive icon. The
 * chosen one is drawn at 36 instead of 32.
 */
const getIconStyle = (score: FeedbackScore, isSelected: boolean) => ({
  icon: `emo-${score}-${isSelected ? 'active' : 'inactive'}`,
  iconSize: isSelected ? 36 : 32,
});

/** How it was, in one tap; words are welcome, but nobody has to write. */
export function FeedbackView({
  otherUser,
  feedback,
  newFeedback,
  submitting = false,
  submitError,
  errorMessage,
  editingContent,
  setEditingContent,
  handleScoreChange,
  handleContentChange,
  onSubmit,
}: FeedbackViewProps) {
  // Used twice: as the visible heading and as the name of the radio group for screen readers.
  const question = translate('trade_feedback_question', { user: otherUser });
  return (
    <View style={styles.view}>
      <VText heading={2} type="h6">
        {question}
      </VText>
      <View role="radiogroup" aria-label={question} style={styles.scores}>
        {scores.map(score => {
          // Compares with the draft laid over the stored feedback, so a tap shows at once, before
          // anything is sent. With no score yet, no face is marked.
          const isSelected = score === newFeedback.score;
          const { icon, iconSize } = getIconStyle(score, isSelected);
          return (
            <Pressable
              key={score}
              testID={`score-${score}`}
              role="radio"
              aria-checked={isSelected}
              disabled={submitting}
              onPress={() => handleScoreChange(score)}
              style={[styles.score, isSelected && styles.selected]}
            >
              <View style={styles.face}>
                <Icon icon={icon} size={iconSize} color={isSelected ? 'primaryA' : 'text500'} />
              </View>
              <VText bold={isSelected} selectable={false}>
                {translate(`trade_feedback_${score}`)}
              </VText>
            </Pressable>
          );
        })}
      </View>
      {submitError && <AlertSection type="error" hideCloseBtn content={errorMessage} />}
      {editingContent || submitError ? (
        <>
          <TextareaInput
            name="feedback_content"
            label={translate('trade_feedback_words')}
            value={newFeedback.feedback_content ?? ''}
            maxLength={500}
            onChange={({ nativeEvent }) => handleContentChange(nativeEvent.text)}
          />
          <Button title={translate('trade_feedback_send')} loading={submitting} fullWidth onPress={onSubmit} />
        </>
      ) : (
        feedback && (
          <>
            {feedback.feedback_content ? <VText>{feedback.feedback_content}</VText> : null}
            <View style={styles.stored}>
              <FeedbackStatus feedback={feedback} submitting={submitting} />
              <Button
                type="text"
                size="small"
                title={translate('edit')}
                disabled={submitting}
                onPress={() => setEditingContent(true)}
              />
            </View>
          </>
        )
      )}
    </View>
  );
}

/**
 * The height of face equals the larger icon size from getIconStyle; if that size grows, this must
 * grow with it. The selected style changes colours alone and leaves the border width at 1, so the
 * row keeps its measure there too.
 */
const styles = StyleSheet.create({
  view: { gap: 12 },
  scores: { flexDirection: 'row', gap: 8 },
  score: {
    flex: 1,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 8,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: COLORS.gray200,
  },
  selected: { borderColor: COLORS.primaryA, backgroundColor: COLORS.violet40 },
  // A chosen face grows, and nothing moves for it.
  face: { height: 36, justifyContent: 'center' },
  stored: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
