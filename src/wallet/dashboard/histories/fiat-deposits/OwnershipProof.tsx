/*
 * Binds the proof dialog to the fiat deposit history in the store: deposit, open state, error and
 * progress are read from the slice, and closing or submitting goes back as actions. It keeps no
 * state itself, so the slice alone decides what is shown.
 */
import { useDispatch, useSelector } from 'react-redux';
import { closeOwnershipProofDialog, submitOwnershipProof } from './actions';
import { OwnershipProofDialog } from './OwnershipProofDialog';
import { selectFiatDepositHistory } from './slice';

/** Stands on each page that can ask for the proof; `openOwnershipProofDialog` opens it. */
export function OwnershipProof() {
  const dispatch = useDispatch();
  const history = useSelector(selectFiatDepositHistory);
  return (
    <OwnershipProofDialog
      currentFiatDeposit={history.currentFiatDepositForProof}
      dialogOpened={history.ownershipProofDialogOpened}
      errorMessage={history.ownershipProofErrorMessage}
      submitting={history.submittingOwnershipProof}
      closeDialog={() => dispatch(closeOwnershipProofDialog())}
      onSubmitOwnershipProof={proof => dispatch(submitOwnershipProof(proof))}
    />
  );
}
