/*
 * Takes an account without documents through its first trade, once on each face. The offer is
 * looked up through the API, because its address needs the id that this sandbox gave it, and the
 * road signs in straight to that address. The documents are then asked for inside the trade, so
 * the steps have to follow the order in which the page shows them, until the trade itself opens.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function addPhoto(page: Page) {
  // The wait has to begin before the press: the event comes during the click, and a wait begun
  // afterwards could miss it.
  const picker = page.waitForEvent('filechooser');
  await press(page, 'Choose a photo');
  await (await picker).setFiles('sandbox/verification/pictures/id_over_paper_blank.png');
  await expect(page.getByText('Uploaded', { exact: true })).toBeVisible();
}

for (const face of ['website', 'phone'] as const)
  test(`${face}: whoever is new shows their documents in the middle of their first trade, and it opens`, async ({
    sandbox,
    open,
  }) => {
    await sandbox.do('phone-status', { username: 'nam' });
    const page = await open(face);
    const query = 'scope=public&offer_type=sell&coin_currency=btc&country_code=vn';
    const { offers } = await (await fetch(`${sandbox.url}/api/v1/offers?${query}`)).json();
    const offer = offers.find((one: { payment_method: string }) => one.payment_method === 'local_bank');
    const address = `/btc/vn/offers/${offer.id}-${offer.canonical_name}`;
    // The phone takes the address as the value of `link`, so it is encoded here; signIn encodes
    // the whole target again for its own `to`.
    await sandbox.signIn(page, 'nam', face === 'phone' ? `/phone?link=${encodeURIComponent(address)}` : address);
    await page.getByTestId('open-trade').click();

    await expect(page.getByTestId('trade-summary')).toBeVisible();
    await press(page, 'Verify now');
    await expect(page.getByTestId('country-selection')).toContainText('Vietnam');
    await press(page, 'Next');
    await page.getByRole('radio', { name: 'Passport' }).click();
    await press(page, 'Next');
    await addPhoto(page);
    await press(page, 'Next');
    // Without this wait, addPhoto could still act on the step before, whose "Uploaded" would
    // satisfy it at once.
    await expect(page.getByTestId('upload-face')).toBeVisible();
    await addPhoto(page);
    await press(page, 'Next');
    await page.getByLabel('Last name').fill('Tran');
    await page.getByLabel('First name and middle names').fill('Van Nam');
    await page.getByLabel('Date of birth').fill('1990-05-01');
    await page.getByLabel('ID number').fill('001090012345');
    await press(page, 'Send for checking');
    await expect(page.getByTestId('documents-checking')).toBeVisible();

    // The basic documents aren't enough for a trade: the others are asked for at once.
    await expect(page.getByText(/^Vantorix nam@example.com .* [A-Z]{6}$/)).toBeVisible({ timeout: 20_000 });
    await addPhoto(page);
    await press(page, 'Send for checking');
    await page.getByTestId('from-bank-name').click({ timeout: 20_000 });
    await page.getByText('Vietcombank', { exact: true }).click();
    await press(page, 'Confirm');
    await press(page, 'Open the trade');
    await expect(page.getByTestId('trade-now')).toBeVisible();
  });
