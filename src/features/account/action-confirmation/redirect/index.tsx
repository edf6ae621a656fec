/** A link that leads from a confirmation to where its action belongs. */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { PageModule, PageProps } from '@/navigation';
import { getActionRedirect } from '../actions';
import { actionConfirmationFeature } from '../feature';

export default function ActionConfirmationRedirectView({ match }: PageProps) {
  const { id } = match.params;
  const dispatch = useDispatch();
  useEffect(() => void dispatch(getActionRedirect(id)), [dispatch, id]);
  return null;
}

export const features = [actionConfirmationFeature];
export const words: PageModule['words'] = ['account'];
