import type { OnProgress } from './records';

/** `fetch`, for requests that take long: it does not say how far one is, so the older way of asking does it then. */
export function fetchWithProgress(address: string, request: RequestInit, onProgress?: OnProgress): Promise<Response> {
  if (!onProgress) return fetch(address, request);
  const { method = 'GET', headers, body, credentials, signal } = request;
  return new Promise((resolve, reject) => {
    const asking = new XMLHttpRequest();
    asking.open(method, address);
    asking.withCredentials = credentials === 'include';
    new Headers(headers).forEach((value, name) => {
      // The browser names itself: `fetch` passes over this one in silence, this way complains.
      if (name !== 'user-agent') asking.setRequestHeader(name, value);
    });
    asking.upload.onprogress = ({ loaded, total }) => onProgress(loaded / total);
    asking.onload = () => resolve(new Response(asking.responseText || null, { status: asking.status }));
    asking.onerror = () => reject(new TypeError('Network request failed'));
    asking.onabort = asking.onerror;
    signal?.addEventListener('abort', () => asking.abort());
    asking.send(body as XMLHttpRequestBodyInit);
  });
}
