import { createExternalStore, useExternalStore } from './externalStore';

/** Since when nothing can be heard of the market, in ms since the epoch. Readers are told again once that is too long. */
export const marketSilence = createExternalStore<{ since?: number }>({});

/** A short break changes no price by much: the next connection comes within seconds. */
const BEARABLE = 30_000;

let alarm: ReturnType<typeof setTimeout> | undefined;

/** Told by the socket when the line breaks, and when it stands again. */
export function setMarketSilent(isSilent: boolean) {
  const { since } = marketSilence.getState();
  if (isSilent === (since !== undefined)) return;
  clearTimeout(alarm);
  if (isSilent) alarm = setTimeout(() => marketSilence.setState(silence => ({ ...silence })), BEARABLE + 1);
  marketSilence.setState(() => (isSilent ? { since: Date.now() } : {}));
}

const isTooLong = ({ since }: { since?: number }) => since !== undefined && Date.now() - since > BEARABLE;

/** Whether the prices at hand are too old to promise anybody anything. */
export const isMarketStale = () => isTooLong(marketSilence.getState());
export const useIsMarketStale = () => useExternalStore(marketSilence, isTooLong);
