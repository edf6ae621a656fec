import { exampleFile, formWith } from './exampleFiles';
import { openExchange } from './exchange';
import { marketPrices } from './market';
import { customers } from './merchant/owner/customers';

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** An exchange that begins the same way each time, whose prices stay where they are and whose shops have no customers. */
export async function openTestExchange(start = '2026-03-01') {
  const exchange = await openExchange({
    port: 0,
    seed: 1,
    start: Date.parse(start),
    env: 'test',
    pages: 'none',
  });
  const { sandbox } = exchange;
  const { api, users } = sandbox;
  marketPrices(sandbox).stop();
  customers(sandbox).stayAway();

  /** What somebody types who is asked for a code: the one from their app, or from our last mail. */
  const codeOf = (username: string) => {
    const user = users.named(username);
    const mail = sandbox.operator.letters().find(({ to, code }) => to === user.record.email && code);
    return user.authenticatorCode?.() ?? mail?.code ?? '';
  };
  /** Asks as this person, who enters a code where one is needed, or as somebody who has none. */
  const as = (username?: string, hasCodes = true) => {
    const own = username && { cookie: `session=${users.signIn(users.named(username))}` };
    return async (
      method: Method,
      url: string,
      payload?: object | string | Buffer,
      headers: Record<string, string> = {},
    ) => {
      const send = (more?: object) => api.inject({ method, url, payload, headers: { ...own, ...headers, ...more } });
      let answer = await send();
      if (username && hasCodes && answer.statusCode === 403 && answer.json().error_code === 'code_needed')
        answer = await send({ 'x-code': codeOf(username) });
      const isRecord = answer.headers['content-type']?.toString().includes('json');
      return {
        status: answer.statusCode,
        text: answer.body,
        body: isRecord ? answer.json() : {},
        headers: answer.headers,
      };
    };
  };
  return {
    ...exchange,
    as,
    /** Sends a file of this name and gives its address. */
    upload: async (username: string, name: string, fields: Record<string, string> = {}): Promise<string> => {
      const form = formWith(exampleFile(name), fields);
      const path = name.endsWith('.mp4') ? '/api/v1/videos' : '/api/v1/uploaded_documents';
      const { body } = await as(username)('POST', path, form.body, form.headers);
      return body.attachment_full_url;
    },
    /** Throws a switch of the operator page and gives its result. */
    operate: async (name: string, fields: object = {}) => {
      const { status, body } = await as()('POST', `/sandbox/api/${name}`, fields);
      if (status !== 200) throw new Error(body.message);
      return body.result;
    },
  };
}

type TestExchange = Awaited<ReturnType<typeof openTestExchange>>;

/** A new one for each test of the file. */
export function useExchange(): Omit<TestExchange, 'close'> {
  const now = {} as TestExchange;
  beforeEach(async () => void Object.assign(now, await openTestExchange()));
  afterEach(() => now.close());
  return now;
}
