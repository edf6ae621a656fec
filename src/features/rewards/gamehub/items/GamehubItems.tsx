/*
 * Loads the games when it first appears and hands the state of the slice to a list that knows how
 * to show loading, failure and emptiness. The empty payload leaves the country to the routine. The
 * same load serves the first request and the reload after an error.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { isPublishedFeature } from '@/core/env/published';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { useLgScreen } from '@/ui/kit/config/screens';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Skeleton } from '@/ui/shared';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { loadGamehubItems } from '../actions';
import { GamehubItemsView } from './GamehubItemsView';
import { selectGamehubItems, selectGamehubItemsError, selectGamehubItemsLoading } from './slice';

const List = withSimpleLoading(GamehubItemsView, {
  skeleton: <Skeleton rows={2} rowHeight={360} />,
  // For a list with games this is false, and the view itself is shown.
  whenEmpty: ({ projects }) => projects.length === 0 && <EmptyBox title={translate('gamehub_none')} />,
});

/** The games of the reader's country. */
export function GamehubItems() {
  const dispatch = useDispatch();
  const load = () => void dispatch(loadGamehubItems({}));
  // Before anybody has asked, the page can't say that there are none.
  const [isAsked, setAsked] = useState(false);
  useEffect(() => {
    sendEventLog('view_gamehub');
    load();
    setAsked(true);
  }, []);
  // Several hooks are called right inside the props, so this return must not be placed behind a
  // condition: their order has to stay the same in each render.
  return (
    <List
      loading={useSelector(selectGamehubItemsLoading)}
      loaded={isAsked}
      error={useSelector(selectGamehubItemsError)}
      onReload={load}
      projects={useSelector(selectGamehubItems)}
      mdCol={useLgScreen() ? 6 : 12}
      isTestingInternal={isPublishedFeature('lucky_draw_mobile', useCurrentUser())}
    />
  );
}
