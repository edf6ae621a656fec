/** Since when nothing can be heard of the market, in ms since the epoch. */
let silentSince: number | undefined;

/** A short break changes no price by much: the next connection comes within seconds. */
const BEARABLE = 30_000;

/** Told by the socket when the line breaks, and when it stands again. */
export function setMarketSilent(isSilent: boolean) {
  silentSince = isSilent ? (silentSince ?? Date.now()) : undefined;
}

/** Whether the prices at hand are too old to promise anybody anything. */
export const isMarketStale = () => silentSince !== undefined && Date.now() - silentSince > BEARABLE;
