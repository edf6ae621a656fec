import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectUserBasicDocStatus, selectUserDocStatus } from '@/core/session';
import { useMissedMessages } from '@/core/socket';
import { getUserDocument } from './actions';
import { verifyDocumentWizard } from './slice';

/** The user's documents, loaded for this screen and again whenever something was decided about them. */
export function useUserDocument() {
  const dispatch = useDispatch();
  const load = () => void dispatch(getUserDocument());
  const docStatus = useSelector(selectUserDocStatus);
  const basicDocStatus = useSelector(selectUserBasicDocStatus);
  useEffect(load, [docStatus, basicDocStatus, dispatch]);
  useMissedMessages(load);
  return { ...useSelector(verifyDocumentWizard.select), load };
}
