/*
 * Checks that a swap pays out what the confirmation sheet announced, and that the currency pair is
 * kept in the address. Balances are asked from the API with the page's own session, before and
 * after the swap, and compared with the figure parsed from the sheet.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const balance = async (page: Page, coin: string) => {
  const answer = await page.request.get(`/api/v1/coin_accounts/me?coin_currency=${coin}`);
  return Number((await answer.json()).available_balance);
};

for (const face of ['website', 'phone'] as const)
  test(`${face}: what the last look promises is in the wallet a moment later`, async ({ sandbox, open }) => {
    const page = await open(face);
    await sandbox.signIn(page, 'linh', face === 'phone' ? '/phone?link=%2Fswap%2Fvn%2Fusdt_eth' : '/swap/vn/usdt_eth');
    const before = { usdt: await balance(page, 'usdt'), eth: await balance(page, 'eth') };
    await page.getByLabel('From', { exact: true }).fill('25');
    await page.getByRole('button', { name: 'Check your swap' }).click();
    const sheet = page.getByTestId('swap-confirm');
    await expect(sheet).toContainText('You pay 25 USDT');
    // The pattern has no space after "about" because textContent joins neighbouring elements
    // without one. If nothing matches, the result is NaN and the comparison below fails.
    const promised = Number(/about([\d.]+) ETH/.exec((await sheet.textContent()) ?? '')?.[1]);
    // Looking at the sheet has not taken anything yet.
    expect(await balance(page, 'usdt')).toBe(before.usdt);

    // A double click has to count once: a second swap would take 50 USDT and break the last check.
    await page.getByRole('button', { name: 'Swap 25 USDT' }).dblclick();
    await expect(page.getByText('Usually done within a minute.')).toBeVisible();
    await expect.poll(async () => (await balance(page, 'eth')) - before.eth, { timeout: 10_000 }).toBeGreaterThan(0);
    // The payout may fall short by half a percent, plus 1e-8 for rounding: a promise of 0.01 ETH
    // needs more than 0.00994999.
    expect((await balance(page, 'eth')) - before.eth).toBeGreaterThan(promised * 0.995 - 1e-8);
    expect(await balance(page, 'usdt')).toBeCloseTo(before.usdt - 25, 8);
  });

test('the pair stands in the address, is turned round there, and is found again without it', async ({
  sandbox,
  website,
}) => {
  await sandbox.signIn(website, 'linh', '/swap/vn/btc_usdt');
  await website.getByLabel('From', { exact: true }).fill('0');
  // Moving the focus on leaves the first field with its 0 in it.
  await website.getByLabel('To', { exact: true }).focus();
  await expect(website.getByText('Enter more than 0.')).toBeVisible();
  await website.getByRole('button', { name: 'Swap the other way round' }).click();
  await expect(website).toHaveURL(/usdt_btc/);
  // Without a pair in the address the turned one has to come back, so From is USDT and not BTC.
  await website.goto('/swap/vn');
  await expect(website.getByRole('button', { name: /^From: USDT/ })).toBeVisible();
});
