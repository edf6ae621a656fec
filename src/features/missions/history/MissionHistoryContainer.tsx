/*
 * Connects the mission history in the store to a list that grows page by page. The wrapped section
 * asks for a page through onLoad, the container dispatches the load with the mission's id, and the
 * slice's state comes back as props.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { withLoadMore } from '@/ui/shared/withLoadMore';
import { loadMissionHistoryMissions, unloadMissionHistoryMissions } from './actions';
import { MissionHistorySection } from './MissionHistorySection';
import { missionHistory } from './slice';

/**
 * Made once, outside the component: a wrapper made while rendering would be a new component type
 * each time and mount the list anew.
 */
const GrowingHistory = withLoadMore({ testID: 'more-missions' })(MissionHistorySection);

/** The list begins anew with each mission that is opened. */
export function MissionHistoryContainer({ missionId }: { missionId: number }) {
  const dispatch = useDispatch();
  const { loading, error, missions, meta } = useSelector(missionHistory.select);
  // Runs at unmount, not when missionId changes, so whoever uses this has to mount it anew for
  // another mission, as MissionPage does by its key.
  useEffect(() => () => void dispatch(unloadMissionHistoryMissions()), [dispatch]);
  return (
    <GrowingHistory
      loading={loading}
      error={error?.message}
      missions={missions}
      meta={'current_page' in meta ? meta : null}
      loadMoreText={translate('show_more')}
      onLoad={({ page }) => void dispatch(loadMissionHistoryMissions({ missionId, page }))}
    />
  );
}
