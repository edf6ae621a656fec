import { useDispatch } from 'react-redux';
import { useIsScreenRefreshing } from '@/core/app-state';
import { ScreenRefreshActions } from '@/core/app-state/actions';
import { RefreshControl } from '@/platform/RefreshControl';

/** Lets a screen be pulled down, and shows that it is being refreshed. */
export function usePullToRefresh(name: string, params?: unknown, onPull?: () => void) {
  const dispatch = useDispatch();
  const pull = () => {
    dispatch(ScreenRefreshActions.pullToRefresh({ name, params }));
    onPull?.();
  };
  return <RefreshControl refreshing={useIsScreenRefreshing(name)} onRefresh={pull} />;
}
