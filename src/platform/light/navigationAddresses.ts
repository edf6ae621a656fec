/**
 * Addresses belong to our own router, on the phone too: the navigation is never told which address opens which screen. So
 * it reads none, writes none, and its buttons are no links.
 */
// biome-ignore lint/suspicious/noThenProperty: a promise that answers at once, so that nothing is drawn twice
const none = { then: (use?: (value: undefined) => unknown) => Promise.resolve(use?.(undefined)), catch: () => none };

export const useLinking = () => ({ getInitialState: () => none });

const buildHref = () => undefined;
export const useBuildHref = () => buildHref;
export const useLinkBuilder = () => ({ buildHref, buildAction: getStateFromPath });

export const getPathFromState = buildHref;
export const validatePathConfig = () => {};
export function getStateFromPath(): never {
  throw new Error('Addresses are read by our own router.');
}
