import { isPublishedFeature } from '@/core/env';
import type { PageProps } from '@/core/location/records';
import { useCurrentUser } from '@/core/session';
import { isNativeApp } from '@/platform/target';
import { MlmGroupsPage } from './MlmGroupsPage';
import { NewMlmPageView } from './NewMlmPageView';

/** The page of the distributors, in one of its two layouts. The phone app has the newer one alone. */
export function MlmPage({ match }: Pick<PageProps, 'match'>) {
  const isNew = isPublishedFeature('new_mlm', useCurrentUser()) || isNativeApp;
  return isNew ? <NewMlmPageView match={match} /> : <MlmGroupsPage match={match} />;
}
