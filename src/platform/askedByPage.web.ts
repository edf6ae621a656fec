/** What `index.html` asked the servers before there was any code, by address. */
const page = globalThis as { askedByPage?: Record<string, Promise<Response>> };

/**
 * The answer to a request that the page has sent already; nothing when it has to be sent, also because the first try
 * failed. The app begins with the same questions in the same order: as soon as it asks another one, somebody may have
 * changed something, and what is left is out of date.
 */
export async function askedByPage(method: string, address: string, end: AbortSignal): Promise<Response | undefined> {
  const asked = method === 'GET' ? page.askedByPage?.[address] : undefined;
  if (!asked) {
    page.askedByPage = undefined;
    return undefined;
  }
  delete page.askedByPage?.[address];
  const tooLate = new Promise<undefined>(resolve => end.addEventListener('abort', () => resolve(undefined)));
  const answer = await Promise.race([asked, tooLate]).catch(() => undefined);
  return answer?.ok ? answer : undefined;
}
