/*
 * Builds the three confirmation dialogs from one pattern: a question and the action that a Yes
 * dispatches. The caller holds the open state and the id; the dialog asks to be closed after
 * either answer.
 */
import { useDispatch } from 'react-redux';
import type { Action } from '@/core/store';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { commandApplication, deleteMissionOffer } from '../actions';

interface Props {
  /** Of what is decided about. */
  id: number;
  open: boolean;
  /**
   * Called only with false here; opening is up to the caller.
   */
  setOpen(open: boolean): void;
}

type Question =
  'applicant_approve_confirmation' | 'applicant_reject_confirmation' | 'delete_mission_offer_confirmation';

/** Asks before it is done. What came of it is told on the page. */
const questionBefore = (question: Question, command: (id: number) => Action) =>
  function Dialog({ id, open, setOpen }: Props) {
    const dispatch = useDispatch();
    return (
      <ConfirmDialog
        isOpened={open}
        modalSize="md"
        title={translate('dialogConfirmation')}
        body={translate(question)}
        onConfirm={() => {
          // Dispatching doesn't wait for the server, so the dialog closes at once, even if the
          // request fails later.
          dispatch(command(id));
          setOpen(false);
        }}
        onClose={() => setOpen(false)}
      />
    );
  };

/**
 * Made once at module level: built during a render, it would be a new component each time and be
 * mounted afresh.
 */
export const DeleteMissionOfferConfirmDialog = questionBefore('delete_mission_offer_confirmation', id =>
  deleteMissionOffer({ id }),
);
/**
 * Here and in the rejection the id is the application's; above it is the offer's.
 */
export const ApproveMissionConfirmDialog = questionBefore('applicant_approve_confirmation', id =>
  commandApplication({ id, command: 'approve' }),
);
export const RejectMissionConfirmDialog = questionBefore('applicant_reject_confirmation', id =>
  commandApplication({ id, command: 'reject' }),
);
