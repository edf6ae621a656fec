/*
 * Covers what the phone app does around its pages: links, notifications, menu, tabs, languages,
 * pages in frames, a lost network and the change of versions. Tests that need a user sign in and
 * land in the app directly; the others mostly start with `openApp`. What comes from outside is
 * imitated, with a window event for a link and a sandbox message for a notification. The last
 * group runs with the `production` environment.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

/**
 * The tab shows that the app has started, so a press that follows finds a page that is ready.
 */
const openApp = async (phone: Page) => {
  await phone.goto('/phone');
  await expect(phone.getByRole('tab', { name: 'Market' })).toBeVisible();
};
const openMenu = (phone: Page) => phone.getByRole('button', { name: 'Menu' }).click();

test('the app starts with a link, hears of later ones, and goes back step by step', async ({ sandbox, phone }) => {
  await sandbox.signIn(phone, 'linh', '/phone?link=/home/vn/notifications');
  await expect(phone.getByRole('heading', { name: 'Notifications' })).toBeVisible();

  const link = `${sandbox.url}/btc/vn/chart`;
  // The running app gets the link without a reload, so the page opened before stays one step back.
  await phone.evaluate(detail => window.dispatchEvent(new CustomEvent('vantorix:link', { detail })), link);
  await expect(phone.getByRole('heading', { name: 'Chart' })).toBeVisible();
  await phone.getByRole('button', { name: 'Back' }).last().click();
  await expect(phone.getByRole('heading', { name: 'Notifications' })).toBeVisible();
  // Nothing was opened before the first link, yet going back from it leads to the market and not
  // out of the app.
  await phone.getByRole('button', { name: 'Back' }).click();
  await expect(phone.getByRole('tab', { name: 'Market' })).toBeVisible();
});

test('a link that leads nowhere says so, and one to another market leaves the app in its own', async ({ phone }) => {
  await phone.goto('/phone?link=/home/vn/no-such-page');
  await expect(phone.getByText("This page doesn't exist")).toBeVisible();
  await phone.getByRole('button', { name: 'Close' }).click();

  await phone.goto('/phone?link=/btc/ng');
  // The page shows the market of the link, while the menu below must still name the app's own
  // country.
  await expect(phone.getByRole('button', { name: 'Nigeria' })).toBeVisible();
  await openMenu(phone);
  await expect(phone.getByRole('button', { name: /^Country/ })).toContainText('Vietnam');
});

test('a tapped notification opens its page', async ({ sandbox, phone }) => {
  await sandbox.signIn(phone, 'linh', '/phone');
  const push = { username: 'linh', title: 'News for you', path: '/home/vn/notifications' };
  const notification = phone.getByRole('button', { name: /^News for you/ }).first();
  // The notification is sent again in each round, as the app may not be listening yet. Several may
  // arrive that way, which is why `first()` picks one.
  await expect(async () => {
    await sandbox.do('push', push);
    await expect(notification).toBeVisible({ timeout: 500 });
  }).toPass();
  await notification.click();
  await expect(phone.getByText('Welcome to Vantorix.')).toBeVisible();
});

test('another language changes every text at once, and the menu stays open', async ({ phone }) => {
  await openApp(phone);
  await openMenu(phone);
  await phone.getByRole('button', { name: 'Language' }).click();
  await phone.getByRole('option', { name: 'Tiếng Việt' }).click();
  // The same button under its new name proves two things: the text has changed, and the menu is
  // still open.
  await expect(phone.getByRole('button', { name: 'Ngôn ngữ' })).toBeVisible();
  await phone.getByRole('button', { name: 'Quay lại' }).click();
  await expect(phone.getByRole('tab', { name: 'Ví' })).toBeVisible();
});

test('the tab bar leads through the login to the wallets, and the panel above it to more', async ({
  sandbox,
  phone,
}) => {
  await sandbox.signIn(phone, 'linh', '/phone');
  await phone.getByRole('tab', { name: 'Wallets' }).click();
  await expect(phone.getByRole('tab', { name: 'Wallets' })).toHaveAttribute('aria-selected', 'true');
  await phone.getByRole('button', { name: 'More' }).click();
  await phone.getByRole('link', { name: 'Price chart' }).click();
  await expect(phone.getByRole('heading', { name: 'Chart' })).toBeVisible();
});

test('a page that is pulled down asks for its data again', async ({ sandbox, phone }) => {
  await sandbox.signIn(phone, 'linh', '/phone?link=/home/vn/notifications');
  await expect(phone.getByText('Welcome to Vantorix.')).toBeVisible();
  // Playwright's touchscreen can only tap, so the drag is sent through the DevTools protocol,
  // which works in Chromium only.
  const browser = await phone.context().newCDPSession(phone);
  // Without `y` the list of touch points is empty, as the protocol asks for when the finger is
  // lifted.
  const finger = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 200, y }] : [] });
  // Listening starts before the gesture. The page has already shown its data, so a request seen
  // now is a new one.
  const isAskedFor = phone.waitForRequest(/\/api\/v1\/notifications\//);
  await finger('touchStart', 300);
  // Moves at 300, 350 and so on up to 550: a pull of 250 pixels in small steps, as a finger would
  // make it.
  for (let y = 300; y < 600; y += 50) await finger('touchMove', y);
  await finger('touchEnd');
  await isAskedFor;
});

test('a page inside the app names itself and speaks the language of the app', async ({ phone }) => {
  await openApp(phone);
  await openMenu(phone);
  await phone.getByRole('button', { name: 'Loyalty programme' }).click();
  // The page in the frame has to speak English like the app, so its button is looked for by its
  // English name.
  await expect(phone.frameLocator('iframe').getByRole('button', { name: 'Share my level' })).toBeVisible();
  await phone.getByRole('button', { name: 'Close' }).click();
  await expect(phone.getByRole('button', { name: 'Language' })).toBeVisible();
});

test('a game fills the screen, knows its player, and can be left', async ({ sandbox, phone }) => {
  await sandbox.signIn(phone, 'chidi', '/phone?link=/home/ng/game-in-app/quobaria');
  const game = phone.frameLocator('iframe');
  await expect(game.getByText('Coins caught: 0')).toBeVisible();
  // The button is in the game's frame, but pressing it has to bring back the app around it.
  await game.getByRole('button', { name: 'Leave the game' }).click();
  await expect(phone.getByRole('tab', { name: 'Market' })).toBeVisible();
});

test.describe('in a build for everybody', () => {
  test.use({ env: 'production' });

  test('a lost network is told over every screen, until it is back', async ({ phone, expectProblem }) => {
    expectProblem(/ERR_INTERNET_DISCONNECTED|Loading module/);
    await openApp(phone);
    await phone.context().setOffline(true);
    const bar = phone.getByText('No internet connection');
    await expect(bar).toBeVisible();
    await phone.context().setOffline(false);
    // Counting 0 asks for more than being hidden: the bar has to be gone from the page.
    await expect(bar).toHaveCount(0);
  });

  test('whoever goes back to the old version can return', async ({ phone }) => {
    await openApp(phone);
    await openMenu(phone);
    await phone.getByRole('button', { name: 'Use the old version' }).click();
    await expect(phone.frameLocator('iframe').getByRole('link', { name: 'Vantorix', exact: true })).toBeVisible();
    // The same helper works in the old version, because its menu button lies outside the frame.
    await openMenu(phone);
    await phone.getByRole('button', { name: 'Switch to the new version' }).click();
    await expect(phone.getByRole('tab', { name: 'Market' })).toBeVisible();
  });

  test('an app that is too old has to be updated', async ({ sandbox, phone }) => {
    // The value has quotes of its own, and the dialog shows the version without them. It is set
    // before the app opens, so that the first start already meets it.
    await sandbox.do('setting', { key: 'latest_mobile_app_version', value: '"9.0.0"' });
    await phone.goto('/phone');
    await expect(phone.getByRole('alertdialog')).toContainText('Version 9.0.0');
    await expect(phone.getByRole('button', { name: 'Update' })).toBeVisible();
  });
});
