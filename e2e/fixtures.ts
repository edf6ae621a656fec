import {
  type Browser,
  type BrowserContextOptions,
  test as base,
  expect,
  type Locator,
  type Page,
  type Request,
} from '@playwright/test';
import { openExchange } from '../sandbox/exchange';
import { openServer } from '../site/server';

/** An exchange of tests alone: nobody else trades there, and it begins the same way each time. */
export interface SandboxControl {
  url: string;
  /** Throws a switch of the operator page. */
  do(name: string, fields?: Record<string, string>): Promise<unknown>;
  /** Opens an address as somebody who is signed in, without the login pages. */
  signIn(page: Page, username: string, to?: string): Promise<void>;
  close(): Promise<void>;
}

interface Fixtures {
  /** What the pages believe they are built for: `test.use({ env: 'production' })`. */
  env: string;
  /** The website's own server stands before the exchange, as in real life. `SITE=1` sets it for all roads. */
  hasSite: boolean;
  sandbox: SandboxControl;
  /** A browser window of its own on one of the faces; for the second person of a trade, for example. */
  open(face: Face): Promise<Page>;
  website: Page;
  phone: Page;
  /** A page may report nothing on its console but what the road says it expects. */
  expectProblem(text: RegExp): void;
  problems: { seen: string[]; expected: RegExp[] };
}

const faces = {
  website: { viewport: { width: 1280, height: 800 } },
  phone: { viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true },
};
export type Face = keyof typeof faces;
const start = Date.parse('2027-03-01T09:00:00+07:00');

export async function openSandbox(env = 'development', hasSite = !!process.env.SITE): Promise<SandboxControl> {
  const pages = process.env.PAGES ?? '.build/web';
  const exchange = await openExchange({ port: 0, seed: 1, start, env, pages });
  const site = hasSite
    ? await openServer({
        port: 0,
        api: `http://localhost:${exchange.port}`,
        pages,
        settings: {},
        fresh: 0,
        patience: 10_000,
      })
    : undefined;
  const url = `http://localhost:${site?.port ?? exchange.port}`;
  return {
    url,
    async close() {
      await Promise.all([site?.close(), exchange.close()]);
    },
    async do(name, fields = {}) {
      const answer = await fetch(`${url}/sandbox/api/${name}`, {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify(fields),
      });
      const { result, message } = (await answer.json()) as { result?: unknown; message?: string };
      if (!answer.ok) throw new Error(message);
      return result;
    },
    signIn: async (page, username, to = '/') =>
      void (await page.goto(`${url}/sandbox/sign-in/${username}?to=${encodeURIComponent(to)}`)),
  };
}

/** A browser window that shares nothing with others. What its pages complain of is added to `problems`. */
export async function openWindow(
  browser: Browser,
  face: Face,
  { url }: SandboxControl,
  problems: string[],
  options: BrowserContextOptions = {},
) {
  const context = await browser.newContext({ ...faces[face], baseURL: url, ...options });
  await context.clock.install({ time: start });
  const page = await context.newPage();
  watchRequests(page);
  await page.addLocatorHandler(page.getByTestId('code-question'), question => enterCode(question, url, problems));
  page.on('console', message => message.type() === 'error' && problems.push(message.text()));
  page.on('pageerror', error => problems.push(String(error)));
  return page;
}

const underWay = new WeakMap<Page, Set<Request>>();

/** What a page reports of itself is left out: the browser does not always tell its end. */
function watchRequests(page: Page) {
  const requests = new Set<Request>();
  underWay.set(page, requests);
  page.on('request', request => request.url().includes('/services/reports') || requests.add(request));
  page.on('requestfinished', request => requests.delete(request));
  page.on('requestfailed', request => requests.delete(request));
}

/** Cuts the line when nothing is under way: the browser would complain of each request that it breaks off. */
export async function cutLine(page: Page) {
  for (let quiet = 0; quiet < 5; quiet += 1) {
    if (underWay.get(page)?.size) quiet = 0;
    await page.waitForTimeout(100);
  }
  await page.context().setOffline(true);
}

/** The code in the last mail that has one. */
async function mailedCode(url: string): Promise<string> {
  const { letters } = await (await fetch(`${url}/sandbox/api/outbox`)).json();
  return letters.find(({ code }: { code?: string }) => code).code;
}

/** Whoever pays somebody is asked for a code. */
async function enterCode(question: Locator, url: string, problems: string[]) {
  // The browser has noted the refusal that asked for it.
  const refusal = problems.findLastIndex(text => text.includes('status of 403'));
  if (refusal >= 0) problems.splice(refusal, 1);
  const field = question.getByTestId('otp');
  await field.fill(await mailedCode(url));
  await field.press('Enter');
}

/** Sends a command that leads money somewhere new: only with the code counts that its first try brings by mail. */
export async function postWithCode(page: Page, address: string, data: object) {
  const first = await page.request.post(address, { data });
  if (first.status() !== 403) return first;
  return page.request.post(address, { data, headers: { 'x-code': await mailedCode(new URL(first.url()).origin) } });
}

/** What a payment leads to, also where another window shows it: a question for a code is seen by looks at its own page. */
export const expectPaid = (page: Page, outcome: () => Promise<void>) =>
  expect(async () => {
    await expect(page.getByTestId('code-question')).toBeHidden();
    await outcome();
  }).toPass({ timeout: 15_000 });

export { expect };

/** What every road has at hand. */
export const test = base.extend<Fixtures>({
  env: ['development', { option: true }],
  hasSite: [!!process.env.SITE, { option: true }],
  sandbox: async ({ env, hasSite }, use) => {
    const sandbox = await openSandbox(env, hasSite);
    await use(sandbox);
    await sandbox.close();
  },

  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads from this pattern what a fixture needs
  problems: async ({}, use) => {
    const problems = { seen: [] as string[], expected: [] as RegExp[] };
    await use(problems);
    const unexpected = problems.seen.filter(text => !problems.expected.some(pattern => pattern.test(text)));
    expect(unexpected, 'The page reported problems on its console').toEqual([]);
  },
  expectProblem: async ({ problems }, use) => use(text => void problems.expected.push(text)),

  open: async ({ browser, sandbox, problems }, use) => {
    const opened: Page[] = [];
    await use(async face => {
      const page = await openWindow(browser, face, sandbox, problems.seen);
      opened.push(page);
      return page;
    });
    for (const page of opened) await page.context().close();
  },
  website: async ({ open }, use) => use(await open('website')),
  phone: async ({ open }, use) => use(await open('phone')),
});
