/*
 * Saves a coin address and deletes it again, on both faces, with an authenticator code asked for
 * each time. The deletion finds the address by the name it was saved under, so the two halves
 * depend on each other.
 */
import { codeOf, enterCode } from './authenticatorCode';
import { expect, test } from './fixtures';

const ADDRESS = 'TJRabPrwbZy45sbavfcjinPJC18kjpRTv8';

for (const face of ['website', 'phone'] as const)
  test(`an address is saved and deleted, each with a right code alone (${face})`, async ({ sandbox, open }) => {
    const page = await open(face);
    const place = '/home/za/settings/saved-addresses';
    await sandbox.signIn(page, 'thandi', face === 'phone' ? `/phone?link=${place}` : place);
    await page.getByRole('button', { name: 'Save address' }).first().click();
    await page.getByTestId('saved-address-coin').click();
    await page.getByText('Tether USDT').click();
    await page.getByTestId('coin_address').fill(ADDRESS);
    await page.getByLabel('Name', { exact: true }).fill('Cold wallet');
    // The wrong code comes first. The right one follows without filling in the form again, so a
    // refusal must keep what was entered.
    await enterCode(page, '000000', 'Continue');
    await expect(page.getByText(/^This code isn't right/)).toBeVisible();
    await enterCode(page, await codeOf('thandi', sandbox), 'Continue');
    await expect(page.getByText('The address has been saved.')).toBeVisible();
    // On the phone the success message has to be closed before the list is checked.
    if (face === 'phone') await page.getByRole('button', { name: 'Close' }).click();
    await expect(page.getByText('USDT · Tron (TRC20)')).toBeVisible();

    await page.getByRole('button', { name: 'Delete: Cold wallet' }).click();
    await enterCode(page, await codeOf('thandi', sandbox), 'Confirm');
    await expect(page.getByText('Cold wallet has been deleted.')).toBeVisible();
    await expect(page.getByText('Nothing here yet')).toBeVisible();
  });
