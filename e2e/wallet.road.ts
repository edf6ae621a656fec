/*
 * Checks that the wallet shows the right figures and keeps them right through deposits, trades, a
 * change of user and failed requests. The tests change balances by sandbox commands or trades and
 * wait for the open page to follow. Many expected figures build on what the sandbox user owns at
 * the start, such as 0.01420310 BTC, so a change to that starting balance breaks them.
 */
import type { Locator, Page } from '@playwright/test';
import type { OfferRecord } from '@/features/p2p/offers/records';
import { expect, test } from './fixtures';

const WALLETS = '/home/vn-en/dashboard/wallets';
/**
 * The space before the currency and the $ at the end tie the match to the last part of the test
 * id.
 */
const row = (page: Page, currency: string) => page.getByTestId(new RegExp(` ${currency}-balance-item$`));
/**
 * Keeps digits and dots only, so "12,400,000" becomes 12400000. Signs are dropped too, so it suits
 * amounts that are not negative; a text with neither digits nor dots gives 0.
 */
const amountIn = async (place: Locator) => Number((await place.innerText()).replace(/[^\d.]/g, ''));

/** The phone app opens the wallet by its tab, the website by its address. */
const openOn = {
  website: (page: Page) => page.goto(WALLETS),
  phone: async (page: Page) => {
    await page.goto('/phone');
    await page.getByRole('tab', { name: 'Wallets' }).click();
  },
};

for (const face of ['website', 'phone'] as const) {
  test(`${face}: what somebody owns is there at once, adds up, follows every change and can be hidden`, async ({
    sandbox,
    open,
  }) => {
    // Rates must hold still, or the total and the rows could be read at different prices and the
    // later rise would not come from the deposit alone.
    await sandbox.do('stop-market');
    const page = await open(face);
    await sandbox.signIn(page, 'linh', '/');
    await openOn[face](page);
    await expect(row(page, 'btc')).toContainText('0.01420310');
    await expect(row(page, 'vnd')).toContainText('12,400,000');

    // All in the country's money.
    const total = await amountIn(page.getByTestId('estimated-fiat-balance'));
    let sum = await amountIn(row(page, 'vnd').getByTestId('available-balance'));
    // all() takes the rows present at that moment without waiting; the checks of the btc and vnd
    // rows above make sure the list has loaded. The VND row needs no estimate and is the starting
    // value of the sum.
    for (const worth of await page.getByTestId(/-usdt-estimation-balance$/).all()) sum += await amountIn(worth);
    expect(Math.abs(total - sum)).toBeLessThan(10); // each row is cut at a dong

    await sandbox.do('deposit', { username: 'linh', currency: 'eth', amount: '1.5' });
    // The 1.5 comes on top of the 0.0205 already there, and the open page has to show it without a
    // reload.
    await expect(row(page, 'eth')).toContainText('1.520500');
    expect(await amountIn(page.getByTestId('estimated-fiat-balance'))).toBeGreaterThan(total + 100_000_000);

    await page.getByRole('button', { name: 'Hide balances' }).click();
    await expect(page.getByTestId('balance-banner')).not.toContainText(/\d/);
    await expect(page.getByTestId('wallet-list')).not.toContainText(/\d[.,]\d/); // some names end with a number
    await expect(page.getByTestId('available-balance').filter({ hasText: /\d/ })).toHaveCount(0);
    await row(page, 'btc').click();
    await expect(page.getByText('Coin deposit')).toBeVisible();
    // Hiding has to hold in the opened wallet as well, not just in the list.
    await expect(page.getByTestId('wallet')).not.toContainText(/0\.0142|12,400,000/);
    // The remaining steps go through the phone app's menu, which has to keep the balance hidden
    // too.
    if (face === 'website') return;
    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByRole('button', { name: 'Menu' }).click();
    await expect(page.getByText('Dashboard', { exact: true })).toBeVisible();
    await expect(page.getByText(/\d BTC/).filter({ visible: true })).toHaveCount(0);
  });
}

for (const face of ['website', 'phone'] as const) {
  test(`${face}: what a trade brings stands in the open wallet, and leads back to the trade`, async ({
    sandbox,
    open,
  }) => {
    const page = await open(face);
    await sandbox.signIn(page, 'linh', '/');
    const ask = async (path: string) => (await page.request.get(path)).json();
    const { offers } = await ask('/api/v1/offers?scope=public&offer_type=sell&coin_currency=btc&country_code=vn');
    const { id, min_amount } = offers.find((one: OfferRecord) => one.payment_method === 'local_bank');
    const data = { offer_id: id, coin_amount: min_amount };
    // Opening the trade does not change the balance yet: the row below still shows the starting
    // figure until the release.
    await page.request.post('/api/v1/trades', { data });

    await openOn[face](page);
    await expect(row(page, 'btc')).toContainText('0.01420310');
    await sandbox.do('release-trade');
    // Waiting for the old figure to go comes before asking the API, so that the balance read next
    // is the one after the release.
    await expect(row(page, 'btc')).not.toContainText('0.01420310');
    const { balance } = await ask('/api/v1/coin_accounts/me?coin_currency=btc');
    expect(Number(balance)).toBeGreaterThan(0.0142031);
    // The gain depends on the offer found, so the row is compared with the server's own figure,
    // written with eight decimals.
    await expect(row(page, 'btc')).toContainText(Number(balance).toFixed(8));

    await row(page, 'btc').click();
    await page.getByText('P2P trade').click();
    await expect(page.getByTestId('trade-now')).toContainText('The BTC is yours.');
  });
}

test('the changes of a wallet lead to their cause, and new ones come on top', async ({ sandbox, website }) => {
  await sandbox.signIn(website, 'linh', WALLETS);
  // The first wallet is open by itself.
  await expect(website.getByText('+12,400,000 VND')).toBeVisible();
  await row(website, 'btc').click();
  await expect(website.getByText('+0.01420310 BTC')).toBeVisible();
  await sandbox.do('movement', { username: 'linh', currency: 'btc', amount: '-0.0005', kind: 'amm_order' });
  // A list of texts checks number and order together, so the newer change has to stand first. The
  // row then shows 0.01420310 - 0.0005 = 0.01370310.
  await expect(website.getByText(/^[+-].* BTC$/)).toHaveText(['-0.00050000 BTC', '+0.01420310 BTC']);
  await expect(row(website, 'btc')).toContainText('0.01370310');
  // The open wallet stands in the address, and that is what lets it be found again after a reload.
  expect(new URL(website.url()).search).toBe('?currency=btc&action=history');
  await website.reload();
  await expect(website.getByText('+0.01420310 BTC')).toBeVisible();

  await row(website, 'vnd').click();
  // The pattern fits both currencies, so a BTC line left over from the wallet before would make
  // the list too long and fail.
  await expect(website.getByText(/^[+-].* (BTC|VND)$/)).toHaveText(['+12,400,000 VND']);
  await website.goBack();
  await expect(website.getByText('-0.00050000 BTC')).toBeVisible();
});

test('the next user of a browser sees nothing of the one before', async ({ sandbox, website }) => {
  await sandbox.signIn(website, 'linh', WALLETS);
  await expect(row(website, 'btc')).toContainText('0.01420310');
  // The same page is used again, so figures kept from the first user would show up here.
  await sandbox.signIn(website, 'chidi', WALLETS);
  await expect(row(website, 'btc')).toContainText('0.25000000');
  await expect(website.getByTestId('wallet')).not.toContainText('12,400,000');
});

test('balances that cannot be loaded show an error and no figure; older ones say from when they are', async ({
  sandbox,
  website,
  expectProblem,
}) => {
  expectProblem(/500|can't respond right now/);
  const fail = (times: string) => sandbox.do('fail', { path: '/api/v1/users/coin_accounts', status: '500', times });
  // Both sources of balances fail five times, which leaves room for repeated requests and still
  // has to end in the error.
  await fail('5');
  await sandbox.do('fail', { path: '/api/v1/fiat_accounts', status: '500', times: '5' });
  await sandbox.signIn(website, 'linh', WALLETS);
  await expect(website.getByText("We couldn't load your balances.")).toBeVisible();
  await expect(website.getByTestId('wallet')).not.toContainText(/\d/);

  // Failures left over from the five would spoil the next attempt, so they are cleared before the
  // button is pressed.
  await sandbox.do('heal');
  await website.getByRole('button', { name: 'Try again' }).click();
  await expect(row(website, 'btc')).toContainText('0.01420310');

  // One failure is set up before the deposit changes the balance, so the refresh that follows
  // fails. The page keeps its older figures and says from when they are.
  await fail('1');
  await sandbox.do('deposit', { username: 'linh', currency: 'btc', amount: '1' });
  await expect(website.getByText(/These balances are from/)).toBeVisible();
  // The single failure is used up, so this attempt succeeds and shows 0.01420310 + 1.
  await website.getByText('Reload').click();
  await expect(row(website, 'btc')).toContainText('1.01420310');
});
