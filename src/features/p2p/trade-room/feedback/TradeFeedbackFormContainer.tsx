/*
 * Connects the feedback form to the store. Stored feedback is loaded when the trade is first shown
 * or changes, the reader's changes are kept apart in a local draft, and the form sees the two
 * merged. Submitting sends the merged result.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { rateInAppReview } from '@/platform/review';
import { loadFeedback, reviewed, submitFeedback } from '../actions';
import type { TradeFeedback, TradeWithRole } from '../records';
import { selectAskForAppReview, selectTradeFeedback } from '../state';
import { TradeFeedbackForm } from './TradeFeedbackForm';

export type NewFeedback = Partial<Pick<TradeFeedback, 'score' | 'feedback_content'>>;

/** What the reader says about the partner. It can be changed as long as the exchange takes it. */
export function TradeFeedbackFormContainer({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { trade, partner, role } = tradeWithRole;
  const { ref: trade_ref } = trade;
  const dispatch = useDispatch();
  const { feedback, ...progress } = useSelector(selectTradeFeedback(trade_ref));
  const askForAppReview = useSelector(selectAskForAppReview);
  // Holds just what the reader has changed, so feedback that arrives from the store later still
  // fills in the untouched fields.
  const [draft, setDraft] = useState<NewFeedback>({});
  const [editingContent, setEditingContent] = useState(false);

  // void matters here: React takes what an effect returns for its cleanup, and the result of
  // dispatch is not one.
  const onLoad = () => void dispatch(loadFeedback({ trade_ref }));
  useEffect(onLoad, [trade_ref]);

  // The draft comes last and wins. With a stored text "Fast" and a draft that holds just a new
  // score, the result is the new score with "Fast".
  const newFeedback: NewFeedback = { ...feedback, ...draft };
  const { score, feedback_content = '' } = newFeedback;
  return (
    <TradeFeedbackForm
      isSeller={role === 'seller'}
      {...progress}
      otherUser={partner.username}
      feedback={feedback}
      newFeedback={newFeedback}
      editingContent={editingContent}
      onLoad={onLoad}
      handleScoreChange={chosen => {
        setDraft({ ...draft, score: chosen });
        setEditingContent(true);
      }}
      handleContentChange={text => setDraft({ ...draft, feedback_content: text })}
      setEditingContent={setEditingContent}
      onSubmit={() => {
        // Without a score nothing is sent, and the editor stays open.
        if (!score) return;
        dispatch(submitFeedback({ trade_ref, score, feedback_content: feedback_content.trim() }));
        setEditingContent(false);
      }}
      isOpenedAppReview={askForAppReview}
      handleReviewSubmitted={() => {
        // Agreeing and closing both dispatch reviewed(); agreeing also starts the rating, without
        // waiting for it.
        dispatch(reviewed());
        void rateInAppReview();
      }}
      handleCloseAppReview={() => void dispatch(reviewed())}
    />
  );
}
