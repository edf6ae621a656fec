/*
 * Uses the market as visitors do: comparing prices, filtering by amount and payment method,
 * changing coin, country and side, and opening addresses that name a market. The helpers offers
 * and prices read the rows on screen, so order and best price are checked against each other and
 * not against fixed figures. The first test is one long journey in which later steps rely on the
 * amount and filters left by earlier ones, so its order matters.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const offers = (page: Page) => page.getByTestId('best-offers-list-item');

async function prices(page: Page) {
  // allInnerTexts does not wait for rows to appear and gives an empty array when there are none,
  // so callers first wait for an offer to be visible.
  const texts = await offers(page).getByTestId('offer-price').allInnerTexts();
  // Drops everything but digits and points: "1,234.50 VND" becomes 1234.5. This needs prices
  // written the English way, since "1,5" would become 15.
  return texts.map(text => Number(text.replace(/[^\d.]/g, '')));
}

test('a stranger sees what a coin costs here, filters the offers and finds the best one for an amount', async ({
  sandbox,
  website,
}) => {
  // The list and the rate above it are read at different moments, so prices must stand still in
  // between.
  await sandbox.do('stop-market');
  await website.goto('/btc/vn-en');
  await expect(website.getByRole('heading', { name: 'Buy Bitcoin with VND' })).toBeVisible();
  await expect(website.getByTestId('ads-rate-ask')).toContainText(/\d/);
  await expect(offers(website).first()).toBeVisible();
  const all = await prices(website);
  // A buyer sees the cheapest offer first. The copy matters: sort changes its array in place, and
  // without it the list would be compared with itself and always pass.
  expect(all).toEqual([...all].sort((one, other) => one - other));
  const [best = 0] = all;
  // Puts back the separators that prices removed, so 1234.5 is looked for as "1,234.5", which is
  // also found within "1,234.50".
  await expect(website.getByTestId('ads-rate-ask')).toContainText(best.toLocaleString('en'));

  await website.getByTestId('amount-input').fill('5000000');
  await expect(website.getByText(/^Offers for 5,000,000 VND: \d+$/)).toBeVisible();
  await expect(offers(website).first()).toContainText(/0\.00\d+\sBTC/);
  await expect(website.getByTestId('amount-result')).toHaveText(/^0\.00\d+$/);
  await offers(website).nth(1).click();
  await expect(website.getByText(/^Buy 0\.00\d+ BTC from .+ for 5,000,000 VND\?$/)).toBeVisible();
  await website.getByRole('link', { name: 'See the whole offer' }).click();
  await expect(website.getByTestId('open-trade')).toHaveText('Buy for 5,000,000 VND');
  await website.goBack();
  // Typed as 5000000 and shown with separators. The amount has to survive the visit to the offer
  // and the way back.
  await expect(website.getByTestId('amount-input')).toHaveValue('5,000,000');

  // The same amount in another market, whose offers are filtered then.
  await website.getByRole('button', { name: 'All coins' }).click();
  await website.getByTestId('coin-item-usdt').click();
  // The visit began at vn-en, but the address after choosing a coin ends in plain vn. The end
  // anchor also rules out a filter left behind it.
  await expect(website).toHaveURL(/\/usdt\/vn$/);
  await expect(offers(website).first()).toContainText(/\d\sUSDT/);
  await expect(website.getByTestId('amount-input')).toHaveValue('5,000,000');

  await website.getByRole('button', { name: /^Payment method/ }).click();
  await website.getByRole('option', { name: 'MoMo' }).click();
  await website.getByRole('button', { name: 'Show offers' }).click();
  await expect(website).toHaveURL(/\/usdt\/vn\/buy-via-momo$/);
  // Tried again as a whole, since the address may change before the rows do and old offers could
  // still be read. The count keeps the loop over the offers from passing on an empty list.
  await expect(async () => {
    const shown = await offers(website).allInnerTexts();
    expect(shown.length).toBeGreaterThan(0);
    for (const offer of shown) expect(offer).toContain('MoMo');
  }).toPass();

  await website.getByRole('tab', { name: 'Sell' }).click();
  await expect(website.getByRole('heading', { name: 'Sell USDT for VND' })).toBeVisible();
  // Changing the side made a step in the history, so one step back returns to buying the same
  // coin.
  await website.goBack();
  await expect(website.getByRole('heading', { name: 'Buy USDT with VND' })).toBeVisible();
});

test('the phone app shows the market of another country, and who is there now', async ({ phone }) => {
  await phone.goto('/phone?link=/btc/vn');
  await phone.getByRole('button', { name: 'Vietnam' }).click();
  await phone.getByRole('option', { name: 'Nigeria' }).click();
  await expect(offers(phone).first()).toContainText('NGN');

  const count = phone.getByText(/^Offers: \d+ · Best price first$/);
  // Compared with itself later, so no fixed number is needed. The check relies on at least one
  // trader in this list not being active, otherwise the count would stay the same.
  const before = await count.innerText();
  await phone.getByRole('button', { name: 'Filter' }).click();
  await phone.getByRole('switch', { name: 'Active traders only' }).click();
  await phone.getByRole('button', { name: 'Close' }).click();
  await expect(count).not.toHaveText(before);

  await phone.getByRole('tab', { name: 'Sell' }).click();
  await expect(phone.getByText('I want to get')).toBeVisible();
});

test('a link on the market has its address before anything else of the website is there', async ({ website }) => {
  await website.setViewportSize({ width: 1280, height: 800 });
  await website.goto('/btc/vn');
  const ownOffers = website.getByRole('link', { name: 'My offers' });
  await expect(ownOffers).toHaveAttribute('href', '/btc/vn/dashboard/escrow/offers');
});

test('links open the market that they name', async ({ website }) => {
  await website.goto('/btc/vn-en/buy-via-gift-card');
  await expect(website.getByRole('heading', { name: 'Buy Bitcoin with gift cards' })).toBeVisible();
  await expect(offers(website).first()).toBeVisible();
  await website.getByRole('tab', { name: 'Sell' }).click();
  await expect(website).toHaveURL(/\/btc\/vn\/sell-via-gift-card$/);

  await website.goto('/btc/vn/buy-via-usd');
  // Paying by usd is not bound to one country, so the choice shows all countries although the path
  // names vn.
  await expect(website.getByRole('button', { name: /^Country/ })).toContainText('All countries');
  await website.goto('/btc/vn/buy-via-no-such-way');
  // An unknown way to pay leads to the plain buying page, not to an error.
  await expect(website).toHaveURL(/\/btc\/vn\/buy$/);
});

test('whoever pays from their money here finds the market so the next time', async ({ sandbox, website }) => {
  await sandbox.signIn(website, 'linh', '/btc/vn-en');
  const instant = website.getByRole('switch', { name: 'Instant buy' });
  await instant.click();
  await expect(offers(website).first()).toContainText('VND wallet');
  // The switch also sets the payment filter, and the two must agree.
  await expect(website.getByRole('button', { name: /^Payment method/ })).toContainText('VND wallet');
  // A full load empties the page's memory, so the switch can only be on afterwards if the choice
  // was kept elsewhere. The locator looks the switch up again in the new page.
  await website.reload();
  await expect(instant).toBeChecked();
  await expect(offers(website).first()).toContainText('VND wallet');
});

for (const views of ['classic', 'v2'])
  test(`the market still works in its ${views} drawing`, async ({ sandbox, website }) => {
    // The drawing is set for linh by name before the login, so that the first market page after it
    // already uses it.
    await sandbox.do('market-views', { username: 'linh', views });
    await sandbox.signIn(website, 'linh', '/btc/vn-en');
    await expect(website.getByText(/Buy and sell coins for/)).toBeVisible();
    await website.getByTestId('amount-input').fill('5000000');
    await expect(offers(website).first()).toContainText('BTC');
  });
