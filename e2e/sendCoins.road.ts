/*
 * Sends a user's whole balance to an outside address, on both faces, and then asks the API what
 * was recorded. The form, the dialog, the emailed code and the API each have to agree on the same
 * sum: 411.5 sent and 1 for the fee make the 412.50 in the dialog and leave 0 behind.
 */
import type { Page } from '@playwright/test';
import { expect, type SandboxControl, test } from './fixtures';

const FRIEND = 'TR7NHqjeKQxGTCi8q8ZY4pL8otSzgjLj6t';

/**
 * The outbox is read only after the page says the mail is out, as an earlier look could find an
 * older letter or none.
 */
async function confirm(page: Page, { url }: SandboxControl) {
  await expect(page.getByText("We've emailed you a 6-digit code.")).toBeVisible();
  const { letters } = await (await fetch(`${url}/sandbox/api/outbox`)).json();
  await page.getByLabel('Code from our email').fill(letters[0].code);
  await page.getByRole('button', { name: 'Confirm', exact: true }).click();
}
const ask = async (page: Page, path: string) => (await page.request.get(`${path}?coin_currency=usdt`)).json();

for (const face of ['website', 'phone'] as const)
  test(`${face}: all of a coin goes to an address that was pasted, and nothing stays behind`, async ({
    sandbox,
    open,
  }) => {
    const page = await open(face);
    const place = '/home/vn-en/withdrawal-coin/usdt';
    await sandbox.signIn(page, 'linh', face === 'phone' ? `/phone?link=${encodeURIComponent(place)}` : place);
    await page.getByRole('button', { name: 'Max' }).click();
    await page.getByTestId('coin_address').fill(FRIEND);
    // Moving the focus takes it out of the address field, after which the network must have been
    // found.
    await page.getByTestId('coin-amount-input').focus();
    await expect(page.getByText("We've found the network for this address.")).toBeVisible();
    await expect(page.getByTestId('coin-amount-input')).toHaveValue('411.5'); // 1 USDT is the fee

    const next = page.getByRole('button', { name: 'Continue' });
    await next.click();
    // Escape must give the focus back to Continue, so that Enter opens the dialog again from the
    // keyboard.
    await page.keyboard.press('Escape');
    await expect(next).toBeFocused();
    await next.press('Enter');
    await expect(page.getByTestId('modal-dialog')).toContainText('412.50 USDT');
    await page.getByTestId('modal-dialog').getByRole('button', { name: 'Confirm' }).dblclick();
    await confirm(page, sandbox);
    const newest = async () => (await ask(page, '/api/v1/coin_withdrawals')).coin_withdrawals[0];
    await expect.poll(async () => (await newest()).status).toMatch(/pending|processing/);
    expect(await newest()).toMatchObject({ coin_amount: '411.5', withdrawal_fee: '1', coin_address: FRIEND });
    expect((await ask(page, '/api/v1/coin_accounts/me')).available_balance).toBe('0');
  });
