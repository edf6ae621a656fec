/** A link by which somebody takes back a request to change how their account is protected. */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { PageModule, PageProps } from '@/navigation';
import { actionVerificationsCancel } from '../actions';
import { actionConfirmationFeature } from '../feature';

export default function ActionVerificationCancelView({ match }: PageProps) {
  const { id } = match.params;
  const dispatch = useDispatch();
  useEffect(() => void dispatch(actionVerificationsCancel(id)), [dispatch, id]);
  return null;
}

export const features = [actionConfirmationFeature];
export const words: PageModule['words'] = ['account'];
