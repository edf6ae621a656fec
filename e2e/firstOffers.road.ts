/*
 * Checks that a market's offers are already in the HTML from the server, and that the app later
 * replaces them without moving anything. `withoutCode` holds the scripts back, which makes the
 * state before them measurable. The test takes the place and words of three rows, lets the scripts
 * in and compares. The last test asks which addresses carry such offers, and for whom.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

/** The page's code stays away until it is let in. */
async function withoutCode(page: Page) {
  // A placeholder that is replaced at once, because a promise runs its function immediately.
  // Calling the result opens the gate for waiting requests and later ones alike.
  let letIn = () => {};
  const gate = new Promise<void>(resolve => {
    letIn = resolve;
  });
  await page.route(/\/js\/web\//, async code => {
    await gate;
    await code.continue();
  });
  return letIn;
}

/**
 * A bank name that is also markup. Shown as text it can be read whole; inserted as HTML it could
 * change the title to 'mine', which is checked at the end.
 */
const hostile = '<img src="/favicon.png" onerror="document.title=\'mine\'">';

for (const [face, address, limits] of [
  ['website', '/btc/vn-en', 'Limits'],
  ['phone', '/btc/vn-vi', 'Giới hạn'],
] as const)
  test(`the offers of ${address} can be read before any code is there, and the app's own take their place`, async ({
    sandbox,
    open,
  }) => {
    // Offers that kept changing would make the rows differ between the two measurements.
    await sandbox.do('stop-market');
    const page = await open(face);
    // Signs in through the request API, which shares its cookies with the page; the small picture
    // is merely somewhere to land.
    await page.request.get('/sandbox/sign-in/linh?to=/favicon.png');
    const published = await page.request.post('/api/v1/my_offers', {
      data: {
        offer_type: 'sell',
        coin_currency: 'btc',
        country_code: 'vn',
        currency: 'VND',
        fixed_coin_price: '1000000000',
        payment_method: 'local_bank',
        payment_info: [{ payment_method: 'local_bank', options: [{ bank_name: hostile }] }],
      },
    });
    expect(published.ok()).toBe(true);
    // Back to being a stranger, since the server sends these offers to nobody who is signed in.
    await page.context().clearCookies();

    const asked: string[] = [];
    page.on('request', request => asked.push(new URL(request.url()).pathname));
    const letCodeIn = await withoutCode(page);
    // Waiting for the usual load event would hang here, as the scripts are being held.
    await page.goto(address, { waitUntil: 'commit' });
    const plain = page.locator('#market').getByRole('link').filter({ hasText: limits });
    await expect(plain.first()).toContainText(hostile);
    await expect(plain.first()).toHaveAttribute('href', /^\/btc\/vn\/offers\/\d+-[\w-]+$/);
    await expect.poll(() => asked).toContain('/api/v1/offers');
    const look = async (row: typeof plain) => ({
      box: await row.boundingBox(),
      words: (await row.innerText()).split(/\s+/).sort(),
    });
    // Has to be measured before the code is let in, for afterwards these rows are gone.
    const before = [await look(plain.nth(0)), await look(plain.nth(1)), await look(plain.nth(2))];

    letCodeIn();
    await expect(page.locator('#market')).toHaveCount(0, { timeout: 20_000 });
    const own = page.getByTestId('best-offers-list-item');
    expect([await look(own.nth(0)), await look(own.nth(1)), await look(own.nth(2))]).toEqual(before);
    // The page has asked already, and the app took its answers over.
    for (const path of ['/frontend-api/betakiro/env-config', '/api/v1/offers'])
      expect(asked.filter(one => one === path)).toHaveLength(1);
    await expect(page).not.toHaveTitle('mine');
  });

test('only a market begins with offers, and only for strangers who read their language', async ({ website }) => {
  // Reads the bare HTML, so nothing that a script adds or removes can count.
  const hasOffers = async (address: string) =>
    (await (await website.request.get(address)).text()).includes('id="market"');
  expect(await hasOffers('/btc/vn')).toBe(true);
  for (const other of ['/', '/btc/vn/sell', '/btc/vn?page=2', '/pool/vn', '/login', '/phone', '/btc/xx'])
    expect(await hasOffers(other), other).toBe(false);

  // The browser remembers a language of which the server knows nothing.
  await website.addInitScript(() => localStorage.setItem('locale-code', '"vi"'));
  // With the app's code held back, it cannot be the app that takes the offers away.
  await withoutCode(website);
  await website.goto('/btc/vn', { waitUntil: 'commit' });
  await expect(website.locator('#first')).toBeVisible();
  await expect(website.locator('#market')).toHaveCount(0);

  await website.request.get('/sandbox/sign-in/linh?to=/favicon.png');
  expect(await hasOffers('/btc/vn')).toBe(false);
});
