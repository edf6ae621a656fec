/*
 * Puts the frame around FeedbackView: the loading and error states, the dialog that asks for an
 * app review, and for sellers a survey below the card. It keeps no state and passes on what it
 * does not use itself.
 */
import { View } from 'react-native';
import { NpsFeedbackContainer } from '@/features/rewards/nps-feedback';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { Card } from '@/ui/kit/Card';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import type { FeedbackScore, TradeFeedback } from '../records';
import type { FeedbackEntry } from '../state';
import { FeedbackView } from './FeedbackView';
import type { NewFeedback } from './TradeFeedbackFormContainer';

/**
 * The stored feedback is declared anew below because here it may be absent or null, as before the
 * first rating.
 */
export interface TradeFeedbackFormProps extends Omit<FeedbackEntry, 'feedback'> {
  otherUser: string;
  isSeller: boolean;
  feedback?: TradeFeedback | null;
  newFeedback: NewFeedback;
  editingContent: boolean;
  setEditingContent(isOpen: boolean): void;
  handleScoreChange(score: FeedbackScore): void;
  handleContentChange(text: string): void;
  onSubmit(): void;
  /**
   * Also serves as the reload action when fetching has failed.
   */
  onLoad(): void;
  /** Somebody who is happy is asked to say so in the store of their phone. */
  isOpenedAppReview: boolean;
  handleReviewSubmitted(): void;
  handleCloseAppReview(): void;
}

/**
 * Wrapped once, outside the component: wrapping during render would make a new component type each
 * time, and React would remount the view and lose the cursor in the text field.
 */
const Feedback = withSimpleLoading(FeedbackView);

export function TradeFeedbackForm({
  isSeller,
  fetchLoading = false,
  fetchError,
  onLoad,
  isOpenedAppReview,
  handleReviewSubmitted,
  handleCloseAppReview,
  ...view
}: TradeFeedbackFormProps) {
  // The editor is kept closed while submitting, whatever editingContent says. A failure without a
  // message of its own gets the general server error text.
  return (
    <View testID="feedback-form">
      <ConfirmDialog
        isOpened={isOpenedAppReview}
        title={translate('DIALOGS_NOTIFICATION')}
        body={translate('review_invitation_mobile_app')}
        onConfirm={handleReviewSubmitted}
        onClose={handleCloseAppReview}
      />
      <Card>
        <Feedback
          {...view}
          loading={fetchLoading}
          loaded={!fetchLoading}
          error={fetchError && translate('fetching_data_error')}
          onReload={onLoad}
          editingContent={view.editingContent && !view.submitting}
          errorMessage={view.errorMessage ?? translate('other_internal_server_error')}
        />
      </Card>
      {isSeller && <NpsFeedbackContainer identifier="p2p-coin-to-fiat" />}
    </View>
  );
}
