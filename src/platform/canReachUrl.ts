const LIMIT_MS = 45_000;

/** Whether the address answers with a success within 45 seconds. Never fails. */
export async function canReachUrl(address: string): Promise<boolean> {
  const giveUp = new AbortController();
  const timer = setTimeout(() => giveUp.abort(), LIMIT_MS);
  try {
    return (await fetch(address, { signal: giveUp.signal })).ok;
  } catch {
    return false; // not to be reached is an answer here
  } finally {
    clearTimeout(timer);
  }
}
