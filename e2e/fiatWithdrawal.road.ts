/*
 * Withdraws VND from a wallet in two ways: by transfer to a newly added bank account, and through
 * another user who pays and is then given the amount. `confirm` fetches the emailed code from the
 * sandbox's outbox and is needed at different moments: after saving the account in the first test,
 * after asking for the withdrawal in the second. `wallet` reads the balance from the API, so the
 * end is checked apart from what the page says.
 */
import type { Page } from '@playwright/test';
import { expect, expectPaid, type SandboxControl, test } from './fixtures';

const FORM = '/home/vn-en/fiat-withdrawal-creation/vnd';

async function confirm(page: Page, { url }: SandboxControl) {
  const field = page.getByLabel('Code from our email');
  // The field must be there before the outbox is read, or the letter with the code might not have
  // been sent yet.
  await expect(field).toBeVisible();
  const { letters } = await (await fetch(`${url}/sandbox/api/outbox`)).json();
  // Takes the first letter of the outbox, so the code just sent has to stand there.
  await field.fill(letters[0].code);
  await page.getByRole('button', { name: 'Confirm', exact: true }).click();
}
const wallet = async (page: Page) => (await page.request.get('/api/v1/fiat_accounts/me?currency=vnd')).json();

test('website: all of it goes to an account that was just added and confirmed, and is followed to the bank', async ({
  sandbox,
  open,
}) => {
  const page = await open('website');
  await sandbox.signIn(page, 'linh', FORM);
  // The amount is set before the account is added, to prove below that the form keeps it through
  // that detour.
  await page.getByRole('button', { name: 'Max' }).click();
  await page.getByRole('button', { name: 'Add a bank account' }).click();
  await page.getByTestId('bank_name').click();
  await page.getByRole('listbox', { name: 'Bank' }).getByText('ACB', { exact: true }).click();
  await page.getByTestId('bank_account_number').fill('0071 0012 34567');
  await page.getByTestId('bank_account_name').fill('TRAN THI LINH');
  await page.getByRole('button', { name: 'Save' }).click();
  await confirm(page, sandbox);

  await expect(page.getByTestId('fiat-amount')).toHaveValue('12,400,000');
  // The new account must already be chosen when the form returns.
  await expect(page.getByRole('radio', { name: /ACB/ })).toBeChecked();
  await page.getByRole('button', { name: 'Continue' }).click();
  // Pressed twice on purpose, as an impatient person would.
  await page.getByRole('button', { name: 'Withdraw 12,400,000 VND' }).dblclick();
  await expect(page.getByTestId('withdrawal-now')).toContainText('preparing the transfer');
  await sandbox.do('advance', { minutes: '0.5' });
  await expect(page.getByTestId('withdrawal-now')).toContainText("We've sent the money");
  // Nothing may stay frozen either: money that has left must not be held back in the wallet.
  expect(await wallet(page)).toMatchObject({ balance: '0', frozen_balance: '0' });
});

test('phone: another user sends the money, and gets the same from the wallet once it is there', async ({
  sandbox,
  open,
}) => {
  const page = await open('phone');
  // FORM goes in encoded, as one value of the `link` parameter.
  await sandbox.signIn(page, 'linh', `/phone?link=${encodeURIComponent(FORM)}`);
  await page.getByTestId('fiat-amount').fill('400000');
  await page.getByRole('radio', { name: /Vietcombank/ }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByTestId('paid-by-user').click();
  await page.getByRole('button', { name: 'Withdraw 400,000 VND' }).click();
  await confirm(page, sandbox);
  await expect(page.getByTestId('withdrawal-now')).toContainText('looking for someone to pay you');

  // Lets the search find somebody; the trade with them can then be opened.
  await sandbox.do('advance', { minutes: '0.5' });
  await page.getByRole('button', { name: 'Open the trade' }).click();
  await page.getByRole('button', { name: 'I have received the payment' }).click();
  // The release follows only after this has been ticked, as the coins of trust here are real money
  // to the user.
  await page.getByTestId('has-seen-money').click();
  await page.getByRole('button', { name: /^Release/ }).click();
  // The balance is read inside a function, so `expectPaid` decides when. 12,400,000 less 400,000
  // leaves 12,000,000.
  await expectPaid(page, async () => expect((await wallet(page)).balance).toBe('12000000'));
});
