import type { RouteAction } from './records';

type AddressOf = (to: RouteAction) => string | undefined;
let find: AddressOf = () => undefined;

/** The website's router says how its pages are addressed. */
export const setLinkAddress = (next: AddressOf) => {
  find = next;
};

/**
 * The web address of a move, for links that a browser can show, copy and open in a new tab. The phone app has none: there
 * a link is only pressed.
 */
export const linkAddress: AddressOf = to => find(to);
