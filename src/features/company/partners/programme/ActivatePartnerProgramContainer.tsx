/*
 * Joins the partner programme page to the store: the view gets the current user and the activating
 * flag, and its press becomes an activatePartner action for the routine.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import { activatePartner } from '../actions';
import { partnersSlice } from '../slice';
import { ActivatePartnerProgramView } from './ActivatePartnerProgramView';

export function ActivatePartnerProgramContainer() {
  const dispatch = useDispatch();
  return (
    <ActivatePartnerProgramView
      currentUser={useCurrentUser()}
      activating={useSelector(partnersSlice.select).activating}
      activatePartnerProgram={() => void dispatch(activatePartner())}
    />
  );
}
