import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { isPublishedFeature } from '@/core/env';
import type { PageProps } from '@/core/location/records';
import { selectUserMlmEnabled, useCurrentUser } from '@/core/session';
import { useMissedMessages } from '@/core/socket';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { isNativeApp } from '@/platform/target';
import { fetchPendingTrainingLesson } from '../profile/actions';
import { MlmGroupsPage } from './MlmGroupsPage';
import { NewMlmPageView } from './NewMlmPageView';

/** The page of the distributors, in one of its two layouts. The phone app has the newer one alone. */
export function MlmPage({ match }: Pick<PageProps, 'match'>) {
  const dispatch = useDispatch();
  const isDistributor = useSelector(selectUserMlmEnabled);
  // On the phone somebody comes back from the lesson that was missing.
  const isInFront = useContext(FocusedContext);
  const askForLesson = () => void (isInFront && isDistributor && dispatch(fetchPendingTrainingLesson()));
  useEffect(askForLesson, [isDistributor, isInFront]);
  useMissedMessages(askForLesson);
  const isNew = isPublishedFeature('new_mlm', useCurrentUser()) || isNativeApp;
  return isNew ? <NewMlmPageView match={match} /> : <MlmGroupsPage match={match} />;
}
