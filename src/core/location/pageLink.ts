import { useCallback } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { useDispatch } from 'react-redux';
import { stateGo } from './actions';
import type { RouteAction } from './records';

type AddressOf = (to: RouteAction) => string | undefined;
let linkAddress: AddressOf = () => undefined;

/** The website's router says how its pages are addressed. The phone app has no addresses: there a link is only pressed. */
export const setLinkAddress = (next: AddressOf) => {
  linkAddress = next;
};

/** Keys that ask the browser for a new tab or window. */
const wantsNewTab = ({ nativeEvent }: GestureResponderEvent) => {
  const { ctrlKey, metaKey, shiftKey } = nativeEvent as unknown as MouseEvent;
  return ctrlKey || metaKey || shiftKey;
};

/** A press on a link that its own app carries out: the browser doesn't follow it as well. */
export function takesPress(event: GestureResponderEvent) {
  if (event.isDefaultPrevented?.() || wantsNewTab(event)) return false;
  event.preventDefault?.();
  return true;
}

/**
 * What makes a press target a link to a page. On the website it is one to the browser too: it shows its address, can be
 * copied, and opens in a new tab.
 */
export function usePageLink(to: RouteAction, onPress?: (event: GestureResponderEvent) => void) {
  const dispatch = useDispatch();
  const press = useCallback(
    (event: GestureResponderEvent) => {
      onPress?.(event);
      if (takesPress(event)) dispatch(stateGo(to));
    },
    [dispatch, to, onPress],
  );
  return { role: 'link', href: linkAddress(to), onPress: press } as const;
}
