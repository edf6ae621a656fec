/*
 * Covers settings that decide who gets into an account: devices, VPN access, closing and locking,
 * and links that come by mail. Several tests act in one place and look in another, such as a
 * website that logs out a phone or a mailed link opened in the phone frame. Reloads check that the
 * server kept the result.
 */
import type { Page } from '@playwright/test';
import { codeOf, enterCode } from './authenticatorCode';
import { expect, test } from './fixtures';

const confirm = (page: Page) => page.getByTestId('dialog-confirm').click();

test('a lost phone is logged out from elsewhere, and notices within seconds', async ({
  sandbox,
  website,
  phone,
  expectProblem,
}) => {
  await sandbox.signIn(phone, 'linh', '/phone?link=/home/vn/settings/notification');
  await expect(phone.getByText('A trade moves on')).toBeVisible();
  await sandbox.signIn(website, 'linh', '/home/vn/settings/device_management');
  const devices = website.getByTestId(/^device-/);
  // Both pages are signed in as the same user, so the website's own entry has to be ruled out. The
  // locator is looked up afresh at each use, and so can show later that the button is gone.
  const lost = devices.filter({ hasText: /^Chrome on/ }).filter({ hasNotText: 'This device' });
  await lost.getByRole('button', { name: 'More' }).click();
  await website.getByRole('menuitem', { name: 'Log out' }).click();

  // Confirming ends the phone's session, so its refused requests and closed socket are announced
  // first.
  expectProblem(/401|log in first|websocket/i);
  await confirm(website);
  await expect(phone.getByText("You've been logged out.")).toBeVisible({ timeout: 10_000 });
  await expect(lost.getByRole('button', { name: 'More' })).toHaveCount(0);
  await website.reload();
  await expect(devices.filter({ hasText: 'This device' })).toBeVisible();
});

test('VPN access is on when the server says so, whatever becomes of the code and the line', async ({
  sandbox,
  website,
  expectProblem,
}) => {
  await sandbox.signIn(website, 'thandi', '/home/za/settings/vpn_access');
  // Exact matters here: a loose search for On would also find Turn on now.
  const stands = (as: string) => expect(website.getByText(as, { exact: true })).toBeVisible();
  await website.getByRole('switch').click();
  await enterCode(website, '000000', 'Turn on now');
  await expect(website.getByText(/^This code isn't right/)).toBeVisible();
  await stands('Off');

  // The server hears the command, but its answer gets lost.
  expectProblem(/ERR_|Failed/);
  // route.fetch carries the command to the server, and abort then makes it fail in the page. The
  // page therefore has to learn that access is on without this answer.
  await website.route('**/vpn_access/enable', async route => {
    await route.fetch();
    await route.abort();
  });
  await enterCode(website, await codeOf('thandi', sandbox), 'Turn on now');
  await stands('On');

  await website.getByRole('radio', { name: 'Allow only VPNs with these IP addresses' }).click();
  await website.getByRole('textbox').fill('1.0.0.1, 1.0.0.2');
  await website.getByRole('button', { name: 'Save' }).click();
  // Save is disabled again once the list is stored. Reloading without this wait could cut the
  // request off.
  await expect(website.getByRole('button', { name: 'Save' })).toBeDisabled();
  await website.reload();
  await stands('On');
  await expect(website.getByRole('textbox')).toHaveValue('1.0.0.1, 1.0.0.2');
});

test('whoever closes their account can still come back; a locked one stays locked', async ({ sandbox, phone }) => {
  await sandbox.signIn(phone, 'linh', '/phone?link=/home/vn/settings/close_my_account');
  const close = phone.getByRole('button', { name: 'Close my account' });
  await close.click();
  await confirm(phone);
  await expect(
    phone.getByTestId('close-account-page').getByText('Your account will close on March 31, 2027.'),
  ).toBeVisible();
  await phone.getByRole('button', { name: 'Keep my account' }).click();
  await expect(close).toBeVisible();

  // Somebody else is in it and sends coins away. "It wasn't me" in the mail stops that, and leads to the lock.
  const coins = { coin_currency: 'usdt', coin_amount: '1' };
  const coin_withdrawal = { ...coins, withdrawal_type: 'donate_to_username', receiver_username: 'chidi' };
  // The withdrawal is made over the API with the phone's own session, and its id builds the link
  // opened next.
  const { id } = await (await phone.request.post('/api/v1/coin_withdrawals', { data: { coin_withdrawal } })).json();
  await phone.goto(`/phone?link=/home/vn/action/${id}/redirect`);
  await expect(phone.getByRole('tab', { name: 'Withdrawals', selected: true })).toBeVisible();
  const { letters } = await (await fetch(`${sandbox.url}/sandbox/api/outbox`)).json();
  // The mail holds a full address. Its path alone is passed on, so that it opens inside the phone
  // frame.
  await phone.goto(`/phone?link=${encodeURIComponent(new URL(letters[0].denial).pathname)}`);
  await expect(phone.getByText(/^We've cancelled it/)).toBeVisible();
  await phone.getByRole('button', { name: 'Close' }).click();
  await phone.getByRole('button', { name: 'Lock my account' }).click();
  await confirm(phone);
  await expect(phone.getByTestId('deactivated')).toBeVisible();
  // Loading the page afresh shows that the lock is more than a state of the open page.
  await phone.goto('/phone?link=/home/vn/settings/deactivate_my_account');
  await expect(phone.getByTestId('deactivated')).toBeVisible();
});

test('a mailed link confirms a sell order, and another leads to where the app is reviewed', async ({
  sandbox,
  website,
}) => {
  const token = await sandbox.do('sell-order-mail', { username: 'linh' });
  await website.goto(`/home/vn/sell_orders/confirm/${token}`);
  await expect(website.getByText('Your sell order has been confirmed.')).toBeVisible();

  // The store's address is answered here, so no real store is needed. This has to be set before
  // the page that leads there opens.
  await website.route('https://play.google.com/**', route => route.fulfill({ body: 'The store' }));
  await website.goto('/rate-our-app?utm_campaign=spring');
  await expect(website.getByText('The store')).toBeVisible();
  // The campaign travels inside another query value, so its equals sign arrives as %3D:
  // utm_campaign=spring becomes utm_campaign%3Dspring.
  await expect(website).toHaveURL(/utm_campaign%3Dspring$/);
});
