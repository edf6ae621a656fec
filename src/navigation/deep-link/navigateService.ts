import { stateGo } from '@/core/location/actions';
import type { RouteAction } from '@/core/location/records';
import type { Action } from '@/core/store';
import type { LinkParts } from './parts';

type ReadAddress = (address: string) => RouteAction | undefined;

let readAddress: ReadAddress = () => undefined;

/** The router stands above this layer; it says here which page an address opens. */
export const setAddressReader = (read: ReadAddress) => {
  readAddress = read;
};

/** Opens the linked page; nothing when there is none. */
export function navigateActions({ path, params }: LinkParts): Action[] {
  const route = readAddress(params ? `${path}?${params}` : path);
  return route ? [stateGo(route)] : [];
}
