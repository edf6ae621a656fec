/*
 * Checks that an open page keeps up with the server without being reloaded: a changed price, new
 * notifications after a broken connection, and messages read in another tab. Each test first
 * brings a page to a known state, then causes the change through the sandbox or a second tab, and
 * waits for the first page to show it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

test('a price on screen follows the market', async ({ sandbox, website }) => {
  await sandbox.do('stop-market');
  await sandbox.do('set-price', { coin: 'usdt', usd: '1' }); // it may have moved before
  await website.goto('/btc/vn/chart');
  await sandbox.do('set-price', { coin: 'btc', usd: '71234.5' });
  await expect(website.getByText('71,234.50')).toBeVisible();
});

test('live messages return after every break of the line', async ({ sandbox, website, expectProblem }) => {
  expectProblem(/WebSocket|403/); // while the service is away
  await sandbox.signIn(website, 'linh', '/btc/vn/chart');
  const bell = website.getByRole('button', { name: /^Notifications: / });
  await expect(bell).toHaveText(/[1-9]/);

  for (const seconds of ['0.3', '2']) {
    const before = await bell.innerText();
    await sandbox.do('disconnect', { seconds });
    await expect(async () => {
      // Sent anew in each attempt, since a message sent while the line is still down need not
      // change the bell. Each attempt gives the bell one second before the next message goes out.
      await sandbox.do('notify', { username: 'linh', message: 'Your coin has arrived.' });
      await expect(bell).not.toHaveText(before, { timeout: 1000 });
    }).toPass({ timeout: 20_000 });
  }
});

test('what somebody reads in one tab is not new in the next', async ({ sandbox, website }) => {
  const bell = (tab: Page) => tab.getByRole('button', { name: /^Notifications/ });
  await sandbox.signIn(website, 'linh', '/home/vn/fees');
  await expect(bell(website)).toHaveText(/[1-9]/);
  const other = await website.context().newPage();
  await other.goto(`${sandbox.url}/home/vn/settings`);
  await bell(other).press('Enter');
  await expect(other.getByText('Welcome to Vantorix.')).toBeVisible();
  await expect(bell(website)).not.toHaveText(/[1-9]/);
  await other.keyboard.press('Escape');
  await expect(bell(other)).toBeFocused();
});
