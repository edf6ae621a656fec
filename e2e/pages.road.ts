import type { Page } from '@playwright/test';
import { pages } from '@/app/pages';
import { addressesOf } from './addresses';
import { expect, type Face, openSandbox, openWindow, type SandboxControl, test } from './fixtures';

/** Some pages lead on by themselves: the roads through login and settings walk them. Others are only in builds for tests. */
const elsewhere =
  /^(?!root\.)|^root\.(login|logout|googleOauthCallback|actionVerificationCancel|sellOrders|rateOurApp|tesUI|fiatDeposit\w+RedirectInit)/;
const states = Object.keys(pages).filter(name => !elsewhere.test(name));

/** What the pages about somebody look for. Where something is missing, its page says so. */
const known = { username: 'minhanh', receiverUsername: 'minhanh' };
const missing = /status of 404/;

/** The screen of a game is known as a page of the web. */
const shown = (page: Page, state: string) =>
  page.getByTestId(state === 'root.gameInApp.home' ? /^(root.gameInApp.home|IN_APP_BROWSER)$/ : state);

const expectPage = async (page: Page, state: string) => {
  await expect(shown(page, state).last()).toBeVisible();
  await expect(page.getByText("We couldn't load this page")).toHaveCount(0);
};

async function mailedLogin({ url }: SandboxControl): Promise<string> {
  await fetch(`${url}/api/v1/users/request_login`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ email: 'linh@example.com' }),
  });
  const { letters } = await (await fetch(`${url}/sandbox/api/outbox`)).json();
  return new URL(letters[0].link).pathname;
}

/** The same for both faces: a link opens the page, from outside and while the app runs. */
const ways = {
  website: {
    open: (page: Page, address: string) => page.goto(address),
    follow: (page: Page, address: string) => page.goto(address),
  },
  phone: {
    open: (page: Page, address: string) => page.goto(`/phone?link=${encodeURIComponent(address)}`),
    follow: (page: Page, detail: string) =>
      page.evaluate(link => window.dispatchEvent(new CustomEvent('vantorix:link', { detail: link })), detail),
  },
};

/** There will be hundreds of pages: they share an exchange, a stranger's window and one in which Linh is signed in. */
function openPages(
  face: Face,
  visit: (sandbox: SandboxControl, linh: Page, state: string, address: string) => unknown,
) {
  let sandbox: SandboxControl;
  let stranger: Page | undefined;
  let linh: Page;
  let addresses: Record<string, string>;
  const problems: string[] = [];
  test.beforeAll(async ({ browser }) => {
    sandbox = await openSandbox();
    linh = await openWindow(browser, face, sandbox, problems);
    addresses = await addressesOf(linh, states, known);
    await sandbox.signIn(linh, 'linh', face === 'phone' ? '/phone' : '/home/vn/notifications');
  });
  test.afterAll(() => sandbox.close());
  test.afterEach(() => {
    expect(problems.splice(0).filter(text => !missing.test(text))).toEqual([]);
  });

  for (const state of states) {
    test(`${face}: ${state} opens by its address and from inside the app`, async ({ browser }) => {
      const address = addresses[state] ?? '';
      stranger ??= await openWindow(browser, face, sandbox, problems);
      const { open, follow } = ways[face];
      await open(stranger, address);
      const login = stranger.getByTestId('root.login');
      await expect(shown(stranger, state).or(login).last()).toBeVisible();
      // A private page asks a stranger to log in, and comes back by itself afterwards.
      if (await login.isVisible()) {
        await expect(stranger.getByText('Log in to open this page.')).toBeVisible();
        await follow(stranger, await mailedLogin(sandbox));
        await expectPage(stranger, state);
        await stranger.context().close();
        stranger = undefined; // no stranger any more
      } else await expectPage(stranger, state);

      await visit(sandbox, linh, state, address);
    });
  }
}

test.describe(() =>
  openPages('website', async (sandbox, linh, state, path) => {
    await sandbox.do('notify', { username: 'linh', message: 'Look here', path });
    await linh.goto('/home/vn/notifications');
    await linh
      .getByRole('link', { name: /Look here/ })
      .first()
      .click();
    await expectPage(linh, state);
    await linh.goBack();
    await expectPage(linh, 'root.notifications');
    await linh.goForward();
    await expectPage(linh, state);
  }),
);

test.describe(() =>
  openPages('phone', async (sandbox, linh, state, path) => {
    const notification = linh.getByRole('button', { name: /^Look here/ }).first();
    await expect(async () => {
      await sandbox.do('push', { username: 'linh', title: 'Look here', path });
      await expect(notification).toBeVisible({ timeout: 500 });
    }).toPass();
    await notification.click();
    await expectPage(linh, state);
  }),
);
