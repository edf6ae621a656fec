import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { selectIsScreenLoading } from '@/core/app-state';
import { useUpdate } from '@/core/hooks';
import { accessOf, useIsLoggedIn } from '@/core/session';
import type { RootState } from '@/core/store';
import { aboveThePage } from '../../flash/aboveThePage';
import { buildLocation } from '../../router/address';
import { PageView } from '../../router/PageView';
import { usePage } from '../../router/usePage';
import { routeOf } from '../../routes';
import { PagePlace } from './PagePlace';
import type { RouteProps } from './records';
import { ScreenContainer } from './ScreenContainer';
import { useInChosenMarket } from './useInChosenMarket';
import { usePullToRefresh } from './usePullToRefresh';

interface Props extends Pick<RouteProps, 'route'> {
  style?: StyleProp<ViewStyle>;
  /** Told when the page was pulled down. */
  onPull?: () => void;
}

/** The page of a route in the frame of a phone screen. */
export function PageScreen({ route: { name, params = {} }, style, onPull }: Props) {
  const { match = { params: {} }, routerID = '', testID = 'TRADE_CREATE_SCREEN', pullToRefresh } = params;
  const location = useInChosenMarket(
    params.location ?? buildLocation({ type: routerID, payload: match.params, meta: { query: {} } }),
  );
  const page = usePage(location);
  const refreshControl = usePullToRefresh(name, match.params, onPull);
  const { scrolls } = page.module ?? {};
  const drawing = useDrawing(name, !page.module?.refresh);
  // Below the login lies the page that asked for it. It begins when its user is there, and is gone when they leave.
  const isClosed = !useIsLoggedIn() && accessOf(routeOf(location.type), location.payload) === 'user';
  return (
    <ScreenContainer
      style={style}
      testID={testID}
      location={location}
      needScrollView={!(typeof scrolls === 'function' ? scrolls(match) : scrolls)}
      hasFloatIntercomButton={routerID === 'root.maintenance'}
      refreshControl={pullToRefresh || page.module?.refresh ? refreshControl : undefined}
    >
      <PagePlace location={location}>
        {!isClosed && aboveThePage.alerts}
        {!isClosed && <PageView key={drawing} page={page} match={match} location={location} />}
      </PagePlace>
    </ScreenContainer>
  );
}

/** Counts how often the page has been drawn from anew: a refresh does so with pages that know no other way. */
function useDrawing(name: string, counts: boolean) {
  const isLoading = useSelector((state: RootState) => selectIsScreenLoading(state, name));
  const [drawing, setDrawing] = useState(0);
  useUpdate(() => {
    if (isLoading && counts) setDrawing(count => count + 1);
  }, [isLoading]);
  return drawing;
}
