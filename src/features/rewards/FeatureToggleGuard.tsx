import { type ReactNode, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { isPublishedFeature, type PublishedFeature } from '@/core/env/published';
import { selectIsUserLoading, useCurrentUser } from '@/core/session';
import { NOT_FOUND } from '@/navigation';

interface Props {
  feature: PublishedFeature;
  children: ReactNode;
}

/** A page that not everybody has yet. For whoever tests it, it waits until we know who they are. */
export function FeatureToggleGuard({ feature, children }: Props) {
  const dispatch = useDispatch();
  const isPublished = isPublishedFeature(feature, useCurrentUser());
  const isUserLoading = useSelector(selectIsUserLoading);
  const isMissing = !isPublished && !isUserLoading;
  useEffect(() => {
    if (isMissing) dispatch({ type: NOT_FOUND, payload: {} });
  }, [isMissing, dispatch]);
  return isPublished && children;
}
