import { type ComponentType, memo, useCallback, useMemo } from 'react';
import { useDispatch } from 'react-redux';
import type { PageData, RouteMatch } from '../records';
import { makeRouteAction } from '../router/makeRouteAction';
import { useLocationData, useRouteLocation } from './hooks';

export interface RouterProps {
  match: RouteMatch;
  /** Moves to a state without asking whether that is right for the user: a page's own inner steps. */
  redirect(type: string, params?: Record<string, unknown>): void;
  getDataOfCurrentState(): PageData;
}

/** Gives a page the parameters of its address. */
export function withRouter<Props extends object>(Page: ComponentType<Props & RouterProps>) {
  function Routed(props: Omit<Props, keyof RouterProps>) {
    const { type, payload, query, search, pathname, prev } = useRouteLocation();
    const data = useLocationData();
    const dispatch = useDispatch();

    const match = useMemo(
      () => ({
        params: { ...payload, ...query },
        routerState: {
          current: { name: type, path: pathname },
          prev: { name: prev?.type, path: prev?.pathname },
        },
        search,
      }),
      [type, payload, query, search, pathname, prev?.type, prev?.pathname],
    );
    const redirect = useCallback(
      (to: string, toParams: Record<string, unknown> = {}) =>
        void dispatch(makeRouteAction({ type: to, toParams, currentParams: match.params })),
      [dispatch, match],
    );
    const getDataOfCurrentState = useCallback(() => data, [data]);

    return <Page {...(props as Props)} {...{ match, redirect, getDataOfCurrentState }} />;
  }
  return memo(Routed);
}
