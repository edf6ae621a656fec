/*
 * Buys coins for 500,000 VND in one step and compares both balances before and after. The setting
 * is switched on before the page opens, and the balances come from the API, not from the screen.
 * Confirming is a double click, so a purchase paid twice would show in the money.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

/**
 * `page.request` shares the page's cookies, so this is the balance of whoever is signed in there.
 */
const available = async (page: Page, path: string) =>
  Number((await (await page.request.get(`/api/v1/${path}`)).json()).available_balance);

for (const face of ['website', 'phone'] as const)
  test(`${face}: where buying in one step is open the market leads to it, and a purchase is paid once`, async ({
    sandbox,
    open,
  }) => {
    await sandbox.do('setting', { country: 'vn', key: 'vantorix_express_enabled', value: 'true' });
    const page = await open(face);
    await sandbox.signIn(page, 'linh', face === 'phone' ? '/phone?link=%2Fbtc%2Fvn' : '/btc/vn');
    const money = () => available(page, 'fiat_accounts/me?currency=vnd');
    const coins = () => available(page, 'coin_accounts/me?coin_currency=btc');
    await page.getByLabel('I want to pay').fill('500000');
    const before = { money: await money(), coins: await coins() };

    await page.getByRole('button', { name: 'Buy for 500,000 VND' }).click();
    await page.getByTestId('dialog-confirm').dblclick();
    const newest = page.getByTestId('vantorix-express-order').first();
    await expect(newest).toContainText('500,000');
    // By itself, long before the page would ask.
    await expect(newest).toContainText('Done', { timeout: 10_000 });
    expect(await money()).toBe(before.money - 500_000);
    // Reads the amount directly before 'BTC' in the order's text. Without a match it becomes NaN,
    // and the comparison below fails.
    const bought = Number(/([\d.]+)BTC/.exec((await newest.textContent()) ?? '')?.[1]);
    // Compared to eight decimals, as adding fractions in floating point is not exact.
    expect(await coins()).toBeCloseTo(before.coins + bought, 8);
  });
