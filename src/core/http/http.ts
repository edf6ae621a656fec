import { hearServerTime } from '@/core/clock';
import { reloadUser, requestUnauthorizedError } from '@/core/session/actions';
import { selectUserId } from '@/core/session/selectors';
import { dispatchAction, getState } from '@/core/store';
import { translate } from '@/i18n/translate';
import type { OnProgress } from '@/platform/records';
import { isAndroid } from '@/platform/target';
import { ApiError } from './ApiError';
import { type Query, withQuery } from './address';
import { answersMayBeOld } from './changes';
import { getMobileInfoApiHeaders } from './headers';
import { line } from './line';
import { proof } from './proof';

/** Long enough for a slow line, short enough that nobody waits for an answer that never comes. */
const DEFAULT_TIMEOUT = 30000;

interface Options {
  /** How long the answer may take, in ms. */
  timeout?: number;
  /** Added to the usual ones. */
  headers?: Record<string, string>;
  /** Changes nothing: what it asks about may have been done, whether or not it can be asked. */
  isQuestion?: boolean;
}

/** Resolves with the decoded body of a 2xx answer; everything else is thrown as an `ApiError`. */
export function get<Answer>(path: string, query?: Query, _?: unknown, options?: Options): Promise<Answer> {
  const address = withQuery(path, query);
  const asked = early.get(address);
  return asked && Date.now() < asked.end
    ? (asked.answer as Promise<Answer>)
    : request<Answer>('GET', address, undefined, options?.headers, options);
}

/** What was asked before anybody could use it, and when its answer is old. */
const early = new Map<string, { answer: Promise<unknown>; end: number }>();
const OLD = 5000;

/**
 * Asks for what a page will need as soon as its code is there. Whoever then asks the same gets this answer, unless a
 * command went out meanwhile. Resolves when it has come, or failed.
 */
export async function askEarly(path: string, query?: Query): Promise<void> {
  const address = withQuery(path, query);
  const asked = { answer: get(address), end: Number.POSITIVE_INFINITY };
  early.set(address, asked);
  try {
    await asked.answer;
    asked.end = Date.now() + OLD;
  } catch {
    asked.end = 0; // whoever needs it asks again
  }
}

export const post = <Answer>(path: string, body?: object, options?: Options) =>
  request<Answer>('POST', path, body, options?.headers, options);

export const putRequest = <Answer>(path: string, body?: object) => request<Answer>('PUT', path, body);

export const deleteRequest = <Answer>(path: string) => request<Answer>('DELETE', path);

/** Sends a form with files; `headers` are added to the usual ones. */
export const upload = <Answer>(
  path: string,
  form: FormData,
  headers: Record<string, string> = {},
  onProgress?: OnProgress,
) => request<Answer>('POST', path, form, headers, { timeout: 5 * 60 * 1000, onProgress });

async function request<Answer>(
  method: string,
  path: string,
  body?: object,
  headers: Record<string, string> = {},
  { timeout = DEFAULT_TIMEOUT, isQuestion = method === 'GET', onProgress }: Options & { onProgress?: OnProgress } = {},
): Promise<Answer> {
  if (method !== 'GET') {
    early.clear();
    answersMayBeOld();
  }
  const isLeftBehind = isQuestion ? undefined : line.sends(path);
  const isForm = body instanceof FormData;
  const overdue = new AbortController();
  const timer = setTimeout(() => overdue.abort(), timeout);
  try {
    const asked = {
      method,
      credentials: 'include' as const,
      signal: overdue.signal,
      headers: {
        ...getMobileInfoApiHeaders(),
        ...(method !== 'GET' && owner()),
        ...(body && !isForm ? { 'Content-Type': 'application/json' } : {}),
        ...headers,
      },
      body: isForm ? body : body && JSON.stringify(body),
    };
    const response = await line.reach(path, asked, onProgress);
    hearServerTime(response.headers?.get('date'));
    const text = await response.text();
    if (overdue.signal.aborted || isCutOff(response, text)) throw new Error('The answer broke off');
    if (response.ok) return (text ? JSON.parse(text) : undefined) as Answer;
    if (response.status === 401) dispatchAction(requestUnauthorizedError());
    const refused = refusal(response.status, text, `${method} ${path.split('?')[0]}`);
    if (refused.error_code === 'code_needed' && proof.ask && !headers['X-Code'])
      return (await proof.ask(refused, more =>
        request(method, path, body, { ...headers, ...more }, { timeout, isQuestion, onProgress }),
      )) as Answer;
    if (refused.error_code === 'other_user') dispatchAction(reloadUser({ hideLoading: true }));
    throw refused;
  } catch (error) {
    if (error instanceof ApiError) throw error;
    const unsent = isLeftBehind?.();
    const otherwise = overdue.signal.aborted ? 'exchange_too_slow' : 'exchange_not_reached';
    const text = noAnswer(unsent ?? otherwise);
    throw new ApiError(text, { request: `${method} ${path.split('?')[0]}`, isUnsent: unsent !== undefined });
  } finally {
    clearTimeout(timer);
    if (method !== 'GET') answersMayBeOld(); // what was asked meanwhile may have been answered before it was done
  }
}

/**
 * On Android a line that breaks behind the head of an answer leaves an empty text, as if all were well: whoever sent money
 * would read that it has moved. Servers say it when they mean nothing.
 */
const isCutOff = ({ status, headers }: Response, text: string) =>
  isAndroid && !text && status !== 204 && headers?.get('content-length') !== '0';

/** Whose command it is: another tab may have signed in somebody else, who must not pay for it. */
function owner(): Record<string, string> {
  const id = selectUserId(getState());
  return id === undefined ? {} : { 'X-User-Id': String(id) };
}

/** The start of the app asks before there are any words. */
function noAnswer(key: Parameters<typeof translate>[0]) {
  const text = translate(key);
  return text === key ? 'Network request failed!' : text;
}

function refusal(status: number, text: string, request: string) {
  let answer: { message?: string; error_code?: string; error_message?: string } = {};
  try {
    answer = JSON.parse(text) ?? {};
  } catch {
    // A page of some machine in between, not the exchange's own words: nothing in it is for the user.
  }
  const { message = '', error_code, error_message } = answer;
  return new ApiError(message, { status, request, error_code, error_message, answer });
}
