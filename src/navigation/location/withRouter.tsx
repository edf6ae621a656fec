import { type ComponentType, memo, useCallback } from 'react';
import { useDispatch } from 'react-redux';
import type { PageData, RouteMatch } from '@/core/location/records';
import { makeRouteAction } from '../router/makeRouteAction';
import { useLocationData } from './hooks';
import { useMatch } from './useMatch';

export interface RouterProps {
  match: RouteMatch;
  /** Moves to a state without asking whether that is right for the user: a page's own inner steps. */
  redirect(type: string, params?: Record<string, unknown>): void;
  getDataOfCurrentState(): PageData;
}

/** Gives a page the parameters of its address. */
export function withRouter<Props extends object>(Page: ComponentType<Props & RouterProps>) {
  function Routed(props: Omit<Props, keyof RouterProps>) {
    const match = useMatch();
    const data = useLocationData();
    const dispatch = useDispatch();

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
