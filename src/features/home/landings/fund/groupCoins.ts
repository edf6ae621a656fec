const SHOWN = 8;

/** The first coins of the list, once in two halves and once in pairs. The last pair may lack its second coin. */
export function groupCoins(codes: string[]) {
  const shown = codes.slice(0, SHOWN);
  const half = Math.ceil(shown.length / 2);
  return {
    mirrorEightCoins: [shown.slice(0, half), shown.slice(half)],
    mirrorTwoCoins: Array.from({ length: half }, (_, at) => [shown[2 * at], shown[2 * at + 1]]),
  };
}
