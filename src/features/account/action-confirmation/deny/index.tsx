/** "It wasn't me": takes an action back that its user never asked for, and leads to the lock. */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { PageModule, PageProps } from '@/navigation';
import { denyAction } from '../actions';
import { actionConfirmationFeature } from '../feature';

export default function ActionConfirmationDenyView({ match }: PageProps) {
  const { id } = match.params;
  const dispatch = useDispatch();
  useEffect(() => void dispatch(denyAction(id)), [dispatch, id]);
  return null;
}

export const features = [actionConfirmationFeature];
export const words: PageModule['words'] = ['account'];
