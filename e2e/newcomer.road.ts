/*
 * Walks somebody without an account from the market list to a trade, once on each face. Filters
 * narrow the list to one offer, whose form supplies an amount that the test doubles and then
 * expects again in the trade summary and in the form itself. Login link and phone code are read
 * from the sandbox's outbox, so each is fetched only after the page has said that it was sent. The
 * faces share all steps but the names of some filters, the way a path is opened and the moment at
 * which the phone number is proven.
 */
import type { Page } from '@playwright/test';
import { expect, type Face, type SandboxControl, test } from './fixtures';

/**
 * The path travels inside a query value on the phone, so it is encoded: `/btc/vn` becomes
 * `%2Fbtc%2Fvn`, and a `?` or `&` in it can't end the value early.
 */
const go = (page: Page, face: Face, path: string) =>
  page.goto(face === 'phone' ? `/phone?link=${encodeURIComponent(path)}` : path);
/**
 * `exact` counts for strings only. Playwright ignores it for a pattern, which is why `/^Country/`
 * still finds a button whose name goes on after that word.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
const offers = (page: Page) => page.getByTestId('best-offers-list-item');

/** The same choices, drawn as rows beside the offers or as pills above them. */
const filter = {
  website: { country: /^Country/, method: /^Payment method/ },
  phone: { country: 'Vietnam', method: 'All methods' },
};

/**
 * Mails and text messages share one outbox, and the first entry is taken as the latest. Called too
 * early, this would return the letter before: one without the `link` or `code` that is needed.
 */
const lastLetter = async ({ url }: SandboxControl) =>
  (await (await fetch(`${url}/sandbox/api/outbox`)).json()).letters[0];

/** Asks for a login link, and opens it from the mail. */
async function logInByMail(page: Page, face: Face, sandbox: SandboxControl) {
  await expect(page.getByText('Log in or create an account to continue.')).toBeVisible();
  await page.getByRole('textbox', { name: 'Email' }).fill('mai@example.com');
  await press(page, 'Email me a login link');
  await expect(page.getByText("We've sent a login link to mai@example.com")).toBeVisible();
  // Only the path of the mailed link is kept, so that either face can open it in its own way.
  await go(page, face, new URL((await lastLetter(sandbox)).link).pathname);
}

/** The offer is from Nigeria: so is the number that is asked for. */
async function verifyPhone(page: Page, sandbox: SandboxControl) {
  // Typed the local way, the number has to come back the international way: the leading 0 gives
  // way to +234.
  await page.getByRole('textbox', { name: 'Phone number' }).fill('0803 765 4321');
  await press(page, 'Text me a code');
  await expect(page.getByText("We've texted a code to +234 803 765 4321.")).toBeVisible();
  await page.getByRole('textbox', { name: 'Code' }).fill((await lastLetter(sandbox)).code);
}

for (const face of ['website', 'phone'] as const)
  test(`${face}: somebody new finds an offer, opens an account on the way, and never types an amount twice`, async ({
    sandbox,
    open,
  }) => {
    await sandbox.do('stop-market');
    const page = await open(face);
    await page.goto(face === 'phone' ? '/phone?link=/btc/vn' : '/btc/vn');
    await expect(offers(page).first()).toContainText('VND');

    await press(page, filter[face].country);
    await page.getByRole('option', { name: 'Nigeria' }).click();
    // The currency tells that the new country's offers have replaced the old ones, before the next
    // filter is touched.
    await expect(offers(page).first()).toContainText('NGN');
    await press(page, face === 'phone' ? /^Bitcoin/ : 'All coins');
    await page.getByTestId('coin-item-usdt').click();
    await press(page, filter[face].method);
    await page.getByRole('option', { name: 'Bank transfer' }).click();
    await press(page, 'Show offers');
    await expect(page.getByText(/^Offers: \d+ · Best price first$/)).toBeVisible();

    const row = offers(page).first();
    await expect(row).toContainText(/Bank|GT|UBA|Kuda/);
    await row.getByRole('button', { name: /^Buy from / }).click();
    await expect(page.getByText('Price per USDT, fee included')).toBeVisible();
    await expect(page.getByText(/^[\d,.]+ NGN before the 1% fee$/)).toBeVisible();

    const pay = page.getByRole('textbox', { name: 'You pay' });
    // The field groups its digits, and `Number('15,000')` would be NaN, so the commas go first. If
    // the form starts at 15,000, then 30000 is typed and `wanted` is "30,000". Doubling matters: a
    // form that forgot the amount and fell back to its first value would not pass.
    const least = Number((await pay.inputValue()).replaceAll(',', ''));
    const wanted = (least * 2).toLocaleString('en');
    await pay.fill(String(least * 2));
    await page.getByTestId('open-trade').click();

    await logInByMail(page, face, sandbox);
    await page.getByRole('textbox', { name: 'Username' }).fill('mai_92');
    await page.getByRole('checkbox').click();
    await press(page, 'Create account');
    // The number is proven in the middle of the trade, or right here: then the trade follows by itself.
    if (face === 'website') {
      // Only the website puts the proof off here, and is asked for it again in the trade.
      await press(page, 'Later');
      await expect(page.getByTestId('verify-phone')).toBeVisible();
    }
    await verifyPhone(page, sandbox);
    await expect(page.getByTestId('verify-phone')).toBeHidden();
    await expect(page.getByTestId('trade-summary')).toContainText(wanted);
    await page.getByRole('link', { name: 'Change the amount' }).click();
    // `pay` is a locator, looked up anew at each use, so it finds the field of the form that has
    // been opened again.
    await expect(pay).toHaveValue(wanted);
    await expect(page.getByTestId('open-trade')).toContainText(`Buy for ${wanted}`);
  });
