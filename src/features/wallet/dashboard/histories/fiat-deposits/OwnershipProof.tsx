import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { closeOwnershipProofDialog, submitOwnershipProof } from './actions';
import { OwnershipProofDialog } from './OwnershipProofDialog';
import { fiatDepositHistory } from './slice';

/** Stands on each page that can ask for the proof; `openOwnershipProofDialog` opens it. */
export function OwnershipProof() {
  const dispatch = useDispatch();
  const history = useSelector(fiatDepositHistory.select);
  const isFocused = useContext(FocusedContext);
  // Phones keep the pages below the one in front, and a question does not follow to the next page.
  useEffect(() => {
    if (isFocused) return () => void dispatch(closeOwnershipProofDialog());
  }, [dispatch, isFocused]);
  if (!isFocused) return null;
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
