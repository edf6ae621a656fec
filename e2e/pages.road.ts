import type { Page } from '@playwright/test';
import { pages } from '@/app/pages';
import { addressOf } from './addresses';
import { expect, type SandboxControl, test } from './fixtures';

/** Some pages lead on by themselves: the roads through the login walk them. Others are only in builds for tests. */
const elsewhere = /^(?!root\.)|^root\.(login|logout|googleOauthCallback|tesUI)/;
const states = Object.keys(pages).filter(name => !elsewhere.test(name));

/** What the pages about somebody look for. Where something is missing, its page says so. */
const known = { username: 'minhanh' };
test.beforeEach(({ expectProblem }) => expectProblem(/status of 404/));

const onPhone = (address: string) => `/phone?link=${encodeURIComponent(address)}`;

/** The screen of a game is known as a page of the web. */
const shown = (page: Page, state: string) =>
  page.getByTestId(state === 'root.gameInApp.home' ? /^(root.gameInApp.home|IN_APP_BROWSER)$/ : state);

const expectPage = async (page: Page, state: string) => {
  await expect(shown(page, state).last()).toBeVisible();
  await expect(page.getByText('This page could not be loaded')).toHaveCount(0);
};

async function mailedLogin({ url }: SandboxControl, email: string): Promise<string> {
  const body = JSON.stringify({ email });
  await fetch(`${url}/api/v1/users/request_login`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body,
  });
  const { letters } = await (await fetch(`${url}/sandbox/api/outbox`)).json();
  return new URL(letters[0].link).pathname;
}

/** A private page asks a stranger to log in, and comes back by itself afterwards. */
async function expectPageAfterLogin(page: Page, state: string, logIn: () => Promise<unknown>) {
  const login = page.getByTestId('root.login');
  await expect(shown(page, state).or(login).last()).toBeVisible();
  if (await login.isVisible()) {
    await expect(page.getByText('Log in first to open this page.')).toBeVisible();
    await logIn();
  }
  await expectPage(page, state);
}

for (const state of states) {
  test(`website: ${state} opens by its address, a link and the way back`, async ({ sandbox, website }) => {
    const address = await addressOf(website, state, known);
    await website.goto(address);
    await expectPageAfterLogin(website, state, async () =>
      website.goto(await mailedLogin(sandbox, 'linh@example.com')),
    );

    await sandbox.do('notify', { username: 'linh', message: 'Look here', path: address });
    await sandbox.signIn(website, 'linh', '/home/vn/notifications');
    await website.getByRole('link', { name: /Look here/ }).click();
    await expectPage(website, state);
    await website.goBack();
    await expectPage(website, 'root.notifications');
    await website.goForward();
    await expectPage(website, state);
  });

  test(`phone: ${state} opens by a link and a tapped notification`, async ({ sandbox, phone }) => {
    const address = await addressOf(phone, state, known);
    await phone.goto(onPhone(address));
    await expectPageAfterLogin(phone, state, async () =>
      phone.goto(onPhone(await mailedLogin(sandbox, 'linh@example.com'))),
    );

    await sandbox.signIn(phone, 'linh', '/phone');
    const notification = phone.getByRole('button', { name: /^Look here/ }).first();
    await expect(async () => {
      await sandbox.do('push', { username: 'linh', title: 'Look here', path: address });
      await expect(notification).toBeVisible({ timeout: 500 });
    }).toPass();
    await notification.click();
    await expectPage(phone, state);
  });
}
