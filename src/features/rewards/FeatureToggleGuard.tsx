import { type ReactNode, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { isPublishedFeature, type PublishedFeature } from '@/core/env/published';
import { selectIsUserLoading, useCurrentUser } from '@/core/session';
import { makeRouteAction, NOT_FOUND, useLocationStateParams } from '@/navigation';

interface Props {
  feature: PublishedFeature;
  children: ReactNode;
}

/** A page that not everybody has yet. For whoever tests it, it waits until we know who they are. */
export function FeatureToggleGuard({ feature, children }: Props) {
  const dispatch = useDispatch();
  const currentParams = useLocationStateParams();
  const isPublished = isPublishedFeature(feature, useCurrentUser());
  const isUserLoading = useSelector(selectIsUserLoading);
  const isMissing = !isPublished && !isUserLoading;
  useEffect(() => {
    if (isMissing) dispatch(makeRouteAction({ type: NOT_FOUND, currentParams }));
  }, [isMissing, dispatch]);
  return isPublished && children;
}
