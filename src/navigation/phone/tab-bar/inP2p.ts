import type { RouteAction } from '@/core/location/records';

/** A page of somebody who trades with others: the tabs stay theirs. */
export const inP2p = (type: string, payload = {}): RouteAction => ({ type, payload: { ...payload, group: 'p2p' } });
