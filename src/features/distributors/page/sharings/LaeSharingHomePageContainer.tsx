import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { shuffleArray } from '@/core/dates';
import { useServerEnv } from '@/core/env';
import { useMissedMessages } from '@/core/socket';
import { translate } from '@/i18n';
import { type GrowingList, withLoadMore } from '@/ui/shared';
import { DisableLaeNotification } from '../../learn-and-earn';
import type { LaeSharing } from '../../learn-and-earn/sharings/records';
import { fetchMlmLaeSharings } from './actions';
import { LaeSharingHomePageItem } from './LaeSharingHomePageItem';
import { mlmHomePageLaeSharings } from './slice';

interface Props extends GrowingList {
  laeSharings: LaeSharing[];
}

const ListLaeSharingHomePage = withLoadMore({ testID: 'load-more-Lae-Sharing' })(({ laeSharings }: Props) => {
  // Once for each answer: what somebody reads stays where it is.
  const shuffled = useMemo(() => shuffleArray(laeSharings), [laeSharings]);
  return shuffled.map(laeSharing => <LaeSharingHomePageItem key={laeSharing.id} laeSharing={laeSharing} />);
});

/** What others have written about their lessons lately; each further page takes the place of the one before. */
export function LaeSharingHomePageContainer() {
  const dispatch = useDispatch();
  const state = useSelector(mlmHomePageLaeSharings.select);
  const load = (request?: { page: number }) => void dispatch(fetchMlmLaeSharings(request));
  // What failed without a connection comes by itself once there is one again.
  useMissedMessages(() => void (state.error && load()));
  if (useServerEnv('disable_lae')) return <DisableLaeNotification />;
  return (
    <ListLaeSharingHomePage
      {...state}
      meta={state.loading && state.laeSharings.length === 0 ? undefined : state.meta}
      loadMoreText={translate('lae_other_stories')}
      onLoad={load}
    />
  );
}
