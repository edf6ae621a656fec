import type { RouteAction } from '@/core/location/records';
import { promptForLogin, setAfterLoginState } from '@/core/session';
import { useRouteLocation } from './hooks';

/** Asks a stranger to log in, and leads back to this page afterwards: with what was chosen on it, where that is named. */
export function useLoginHere({ payload, query }: Pick<RouteAction, 'payload' | 'query'> = {}) {
  const here = useRouteLocation();
  return () => {
    setAfterLoginState({
      type: here.type,
      payload: { ...here.payload, ...payload },
      query: { ...here.query, ...query },
    });
    promptForLogin();
  };
}
