/*
 * Checks the second proof a user gives for delicate steps: authenticator codes, and a fingerprint
 * in their place. The tests turn one on in the settings and then use it to vouch for a trader,
 * which needs a confirmation. Another walks the wizard with the browser's back button. Codes come
 * from the helper, and the code from the email comes from the sandbox's outbox.
 */
import type { Page } from '@playwright/test';
import { codeOf, enterCode } from './authenticatorCode';
import { expect, test } from './fixtures';

/**
 * Stops at the step that asks for proof. The caller finishes it, with a code in one test and a
 * fingerprint in the other.
 */
const vouch = async (page: Page) => {
  await page.getByRole('button', { name: 'I know and trust this trader' }).click();
  await page.getByTestId('dialog-confirm').click();
  await expect(page.getByRole('heading', { name: 'Confirm that you trust this trader' })).toBeVisible();
};

/** The advice above the settings comes a moment later than they do, and moves them. */
const openAuthenticator = async (page: Page) => {
  await expect(page.getByRole('button', { name: 'Turn on now' })).toBeVisible();
  await page.getByRole('link', { name: 'Authenticator app' }).click();
};

test('who turns the authenticator on confirms with it from then on', async ({ sandbox, website, expectProblem }) => {
  await sandbox.signIn(website, 'linh', '/home/vn/settings');
  await openAuthenticator(website);
  await website.getByRole('button', { name: 'Turn on the authenticator app' }).click();
  await website.getByRole('button', { name: 'Next' }).click();
  await expect(website.getByTestId('authenticator-qr-code')).toBeVisible();
  await website.getByRole('button', { name: 'Next' }).click();
  // Turning it on takes two codes, one from the mail and one from the app. The mail is read once
  // the wizard has reached the step that asks for it.
  const { letters } = await (await fetch(`${sandbox.url}/sandbox/api/outbox`)).json();
  await website.getByLabel('Code from our email').fill(letters[0].code);
  await enterCode(website, await codeOf('linh', sandbox), 'Turn on');
  await expect(website.getByText('On', { exact: true })).toBeVisible();

  await website.waitForTimeout(1000); // the steps of the wizard leave the browser's history one after the other
  // Somebody else may have done it: for a day the money stays.
  await website.goto('/home/vn/dashboard/wallets?currency=usdt&action=withdrawal');
  await expect(website.getByTestId('money-stopped')).toContainText('02/03/2027');
  await expect(website.getByTestId('usdt-btn')).toBeHidden();

  await website.goto('/home/vn/profile/chidi');
  await vouch(website);
  // The refusal is announced before the wrong code goes out, since the answer to that code brings
  // it.
  expectProblem(/422/);
  await enterCode(website, '000000', 'Confirm');
  await expect(website.getByText(/^This code is not right/)).toBeVisible();
  await enterCode(website, await codeOf('linh', sandbox), 'Confirm');
  await expect(website.getByRole('button', { name: 'You trust this trader' })).toBeVisible();
});

test("the browser's way back leads through the steps of the wizard, and then out of it", async ({
  sandbox,
  website,
}) => {
  await sandbox.signIn(website, 'linh', '/home/vn/settings');
  await openAuthenticator(website);
  const turnOn = website.getByRole('button', { name: 'Turn on the authenticator app' });
  const next = website.getByRole('button', { name: 'Next' });
  // Waiting for the heading after each move keeps the next goBack from starting before the step is
  // there.
  const title = (name: string) => expect(website.getByRole('heading', { name })).toBeVisible();
  await turnOn.click();
  await next.click();
  await next.click();
  await title('Enter the code');
  // Two presses of Next made two history entries beyond the first step, so three steps back lead
  // through both earlier headings and out to the settings.
  await website.goBack();
  await title('Add Vantorix to the app');
  await website.goBack();
  await title('Get an authenticator app');
  await website.goBack();
  await expect(turnOn).toBeVisible();

  await turnOn.click();
  await next.click();
  await website.getByRole('button', { name: 'Not now' }).click();
  await expect(turnOn).toBeVisible();
  // Leaving with Not now must take the wizard's steps out of the history too. Otherwise this would
  // open one of them again instead of the settings.
  await website.goBack();
  await expect(website).toHaveURL(/\/settings$/);
});

test('a fingerprint stands in for the codes', async ({ sandbox, phone }) => {
  // An init script runs before the page's own scripts on every load, so it has to be added before
  // signIn opens the first page.
  await phone.addInitScript(() => localStorage.setItem('biometrics', 'enrolled'));
  await sandbox.signIn(phone, 'thandi', '/phone?link=/home/za/settings/touch_id');
  await phone.getByRole('button', { name: 'Turn on fingerprint or face' }).click();
  await phone.getByRole('alertdialog').getByRole('button', { name: 'Confirm' }).click();
  await enterCode(phone, await codeOf('thandi', sandbox), 'Turn on');
  await expect(phone.getByText('On', { exact: true })).toBeVisible();

  const link = `${sandbox.url}/home/za/profile/chidi`;
  // The event hands the link to the running page without loading it anew. The link is passed in as
  // an argument because the function runs in the browser and can't see the test's variables.
  await phone.evaluate(detail => window.dispatchEvent(new CustomEvent('vantorix:link', { detail })), link);
  await vouch(phone);
  await phone.getByRole('button', { name: 'Confirm' }).click();
  // The first Confirm belongs to the page and this one to the fingerprint dialog. No code is typed
  // this time.
  await phone.getByRole('alertdialog').getByRole('button', { name: 'Confirm' }).click();
  await expect(phone.getByRole('button', { name: 'You trust this trader' })).toBeVisible();
});
