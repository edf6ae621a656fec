import { setApiAddress } from '@/core/http/address';
import { answersMayBeOld } from '@/core/http/changes';

type Answer = { status: number; body: unknown; delay?: number } | 'away';

/** Plays the exchange's servers in a test: only what the test says is answered, and every request is remembered. */
let answers: { method: string; path: string; answer: Answer }[] = [];
let away = false;

export const server = {
  /** Every request since the test began: method, path with query, body as the server would read it. */
  requests: [] as { method: string; path: string; body: unknown }[],

  start() {
    answers = [];
    away = false;
    server.requests = [];
    setApiAddress('https://exchange.test');
    globalThis.fetch = (async (address: string, init: RequestInit = {}) => {
      const path = String(address).replace('https://exchange.test', '');
      const method = init.method ?? 'GET';
      const body = typeof init.body === 'string' ? JSON.parse(init.body) : init.body;
      server.requests.push({ method, path, body });
      const found = answers.find(
        one => one.method === method && (one.path === path || one.path === path.split('?')[0]),
      );
      if (away || found?.answer === 'away') throw new TypeError('Network request failed');
      if (!found)
        return new Response(JSON.stringify({ message: `The test answers no ${method} ${path}` }), { status: 404 });
      const { status, delay } = found.answer;
      if (delay) await new Promise(resolve => setTimeout(resolve, delay));
      return new Response(JSON.stringify(found.answer.body), { status });
    }) as typeof fetch;
  },
  /** What a finished test still asks for is never answered. */
  stop() {
    globalThis.fetch = () => new Promise(() => {});
  },

  /** From now on this path answers so; the latest answer given for a path counts. */
  answers(path: string, body: unknown, { method = 'GET', status = 200, delay = 0 } = {}) {
    away = false;
    answersMayBeOld(); // as the exchange's messages would say
    answers.unshift({ method, path, answer: { status, body, delay } });
  },
  refuses(
    path: string,
    message: string,
    { method = 'GET', status = 422, error_code = undefined as string | undefined } = {},
  ) {
    answers.unshift({ method, path, answer: { status, body: { message, error_code } } });
  },
  /** No request gets an answer until the next `answers`. */
  isAway() {
    answersMayBeOld();
    away = true;
  },
};
