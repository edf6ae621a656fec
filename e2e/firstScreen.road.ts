/*
 * Checks the first screen that the server sends, before and after the app takes over from it. The
 * tests hold scripts back with `withoutCode`, measure what stands in `#figures`, let the scripts
 * in and expect the app's version at the same place. Others press an offer while the code is still
 * missing, or ask which addresses begin with figures at all. The market is stopped wherever
 * figures are compared, as a changed price would look like a fault.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, postWithCode, test } from './fixtures';

test.use({ hasSite: true });

/** The page's code stays away until it is let in. */
async function withoutCode(page: Page, files = /\/js\/web\//) {
  let letIn = () => {};
  const gate = new Promise<void>(resolve => {
    letIn = resolve;
  });
  await page.route(files, async code => {
    await gate;
    await code.continue();
  });
  return letIn;
}

/**
 * Place and words together tell whether a row has moved or changed. The words are sorted, so their
 * order in the markup does not count.
 */
const look = async (row: Locator) => ({
  box: await row.boundingBox(),
  words: (await row.innerText()).split(/\s+/).sort(),
});

/** How high up its words stand. */
const middleOf = async (words: Locator) => {
  const { y = 0, height = 0 } = (await words.boundingBox()) ?? {};
  // The middle is compared, not the box, so that words in a taller or lower element still count as
  // unmoved; rounding forgives parts of a pixel.
  return Math.round(y + height / 2);
};

/**
 * Must appear letter for letter; if it were taken as markup, it could rename the page.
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
    await sandbox.do('stop-market');
    const page = await open(face);
    // The cookie from this request is the page's too, which lets the offer be published without
    // visiting the login.
    await page.request.get('/sandbox/sign-in/linh?to=/favicon.png');
    const published = await postWithCode(page, '/api/v1/my_offers', {
      offer_type: 'sell',
      coin_currency: 'btc',
      country_code: 'vn',
      currency: 'VND',
      fixed_coin_price: '1000000000',
      payment_method: 'local_bank',
      payment_info: [{ payment_method: 'local_bank', options: [{ bank_name: hostile }] }],
    });
    expect(published.ok()).toBe(true);
    // Signed-in people get no figures, so the page has to be opened as a stranger.
    await page.context().clearCookies();

    const asked: string[] = [];
    // Recording begins before the visit, so that the requests the page makes ahead of the app are
    // counted too.
    page.on('request', request => asked.push(new URL(request.url()).pathname));
    const letCodeIn = await withoutCode(page);
    await page.goto(address, { waitUntil: 'commit' });
    const plain = page.locator('#figures').getByRole('link').filter({ hasText: limits });
    await expect(plain.first()).toContainText(hostile);
    // Links keep the language of the address: `/btc/vn-en` leads to `/btc/vn-en/offers/` with a
    // number and a name.
    await expect(plain.first()).toHaveAttribute('href', new RegExp(`^${address}/offers/\\d+-[\\w-]+$`));
    await expect.poll(() => asked).toContain('/api/v1/offers');
    // Three rows, so that a difference in height would show as a shift in the later ones.
    const before = [await look(plain.nth(0)), await look(plain.nth(1)), await look(plain.nth(2))];

    letCodeIn();
    await expect(page.locator('#figures')).toHaveCount(0, { timeout: 20_000 });
    const own = page.getByTestId('best-offers-list-item');
    expect([await look(own.nth(0)), await look(own.nth(1)), await look(own.nth(2))]).toEqual(before);
    // The page has asked already, and the app took its answers over.
    for (const path of ['/frontend-api/betakiro/env-config', '/api/v1/offers'])
      expect(asked.filter(one => one === path)).toHaveLength(1);
    await expect(page).not.toHaveTitle('mine');
  });

test('the home page shows its prices before any code is there, and stays where one has read to', async ({
  sandbox,
  website,
}) => {
  await sandbox.do('stop-market');
  await website.setViewportSize({ width: 390, height: 844 });
  const letCodeIn = await withoutCode(website);
  await website.goto('/', { waitUntil: 'commit' });
  const plain = website.locator('#figures .coin');
  await expect(plain.first()).toBeVisible();
  // Boxes are measured from the window's edge. If the app jumped back to the top, each row would
  // stand 100 pixels lower than before.
  await website.evaluate(() => window.scrollTo(0, 100));
  // The tenth row is included because small differences in height add up on the way down.
  const before = [await look(plain.nth(0)), await look(plain.nth(1)), await look(plain.nth(9))];
  const price = await middleOf(plain.first().locator('.price'));

  letCodeIn();
  await expect(website.locator('#figures')).toHaveCount(0, { timeout: 20_000 });
  const own = website.getByTestId(/^coin-list-item-/);
  expect([await look(own.nth(0)), await look(own.nth(1)), await look(own.nth(9))]).toEqual(before);
  expect(await middleOf(website.getByTestId('coin-price').first())).toBe(price);
});

for (const face of ['website', 'phone'] as const)
  test(`South Africa's own page begins before any code is there, and stays in its place (${face})`, async ({
    sandbox,
    open,
  }) => {
    await sandbox.do('stop-market');
    // Published before the page is opened, so that the server's first answer already has the new
    // page.
    await sandbox.do('publish', { feature: 'new_landing_page_for_za_market', for: 'everyone' });
    const page = await open(face);
    const letCodeIn = await withoutCode(page);
    await page.goto('/home/za', { waitUntil: 'commit' });
    // Fits '1,234,567.89 ZAR', for example. Hidden copies are left out, since reading the text
    // needs exactly one match.
    const price = page.getByText(/^1,\d{3},\d{3}\.\d\d ZAR$/).filter({ visible: true });
    // A function, as the same four things are read from the server's page and again from the
    // app's.
    const whole = async () => [
      await price.innerText(),
      await middleOf(price),
      await middleOf(page.getByRole('heading').first()),
      await middleOf(page.getByText('Create account').first()),
    ];
    const before = await whole();

    letCodeIn();
    await expect(page.locator('#figures')).toHaveCount(0, { timeout: 20_000 });
    // Asked repeatedly, because the app may need a moment to settle after `#figures` has gone.
    await expect.poll(whole).toEqual(before);
  });

// The second pattern holds back just the `website-` script, so other code is already running when
// the offer is pressed.
for (const [moment, code] of [
  ['before any code is there', /\/js\/web\//],
  ['while the app is starting', /\/js\/web\/website-/],
] as const)
  test(`an offer that is pressed ${moment} opens at once when it can`, async ({ website }) => {
    const visits: string[] = [];
    // Counts whole page loads. The visit itself is one; opening the offer and going back must add
    // none.
    website.on('request', request => request.isNavigationRequest() && visits.push(request.url()));
    const letCodeIn = await withoutCode(website, code);
    await website.goto('/btc/vn', { waitUntil: 'commit' });
    // Makes sure that the start has got as far as asking for the held script; otherwise this would
    // be the first case again.
    if (code.source.includes('website')) await website.waitForRequest(code);
    const offer = website.locator('#figures .offer').nth(1);
    // Read now, because the row disappears when the app draws the offer.
    const seller = await offer.locator('.trader').innerText();
    await offer.click();
    // The press has been noticed and is kept until the code is there.
    await expect(offer).toHaveAttribute('aria-busy', 'true');

    letCodeIn();
    await expect(website.getByTestId('root.offerDetails')).toContainText(seller, { timeout: 20_000 });
    await website.goBack();
    await expect(website.getByTestId('best-offers-list-item').first()).toBeVisible();
    expect(visits).toHaveLength(1);
  });

test('an offer whose code never comes opens as a link when it is pressed again', async ({ website }) => {
  // The function that opens the gate is dropped, so the scripts never arrive in this test.
  await withoutCode(website);
  await website.goto('/btc/vn', { waitUntil: 'commit' });
  const offer = website.locator('#figures .offer').first();
  await offer.click();
  await offer.click(); // twice in a row is one press
  await expect(website.locator('#figures')).toBeVisible();
  // Moves the page's clock on by six seconds, so that the next press no longer counts as part of
  // the double one.
  await website.clock.fastForward(6000);
  await offer.click();
  // With the scripts still held, only a real visit to the link can have taken the figures away.
  await expect(website.locator('#figures')).toHaveCount(0);
  await expect(website).toHaveURL(/\/btc\/vn\/offers\/\d+/);
});

test('only front doors begin with figures, and only for strangers who read their language', async ({ website }) => {
  // Looks at the answer as sent, before a browser could alter it.
  const hasFigures = async (address: string) =>
    (await (await website.request.get(address)).text()).includes('id="figures"');
  for (const door of ['/', '/home/ng', '/btc/vn']) expect(await hasFigures(door), door).toBe(true);
  // A second page, a selling list, the login, the phone app and an unknown market must all come
  // without figures.
  for (const other of ['/btc/vn/sell', '/btc/vn?page=2', '/pool/vn', '/login', '/phone', '/btc/xx'])
    expect(await hasFigures(other), other).toBe(false);

  // The browser remembers a language of which the server knows nothing.
  await website.addInitScript(() => localStorage.setItem('locale-code', '"vi"'));
  // The app stays away here, so the figures must be gone without its help.
  await withoutCode(website);
  await website.goto('/btc/vn', { waitUntil: 'commit' });
  await expect(website.locator('#first')).toBeVisible();
  await expect(website.locator('#figures')).toHaveCount(0);

  // From here on the requests carry a signed-in user's cookie, and the same address has to come
  // without figures.
  await website.request.get('/sandbox/sign-in/linh?to=/favicon.png');
  expect(await hasFigures('/btc/vn')).toBe(false);
});
