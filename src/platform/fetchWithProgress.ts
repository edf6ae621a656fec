import type { OnProgress } from './records';

/** `fetch`, for requests that take long. Phones do not say how far one is. */
export const fetchWithProgress = (address: string, request: RequestInit, _onProgress?: OnProgress): Promise<Response> =>
  fetch(address, request);
