/*
 * Follows one sale from the agent's offer to the agent's income, on the website and on the phone.
 * The day's earnings are read first, then the sandbox lets a buyer take the offer and releases the
 * trade, and the sum on two tabs must have grown by the margin.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

/**
 * Exact names keep a tab apart from others whose name merely contains the same word.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();
/** The first amount on the page in front; on phones others lie below it. */
const amountIn = async (page: Page) => {
  const shown = page.getByText(/^[\d,.]+ NGN$/).filter({ visible: true });
  // "1,250.50 NGN" loses its comma and unit and becomes 1250.5.
  return Number((await shown.first().innerText()).replace(/[^\d.]/g, ''));
};

for (const face of ['website', 'phone'] as const) {
  test(`${face}: an agent's offer is taken, and what it brings stands in their income`, async ({ sandbox, open }) => {
    const page = await open(face);
    const own = '/fiat-agency/ng/my-offers';
    await sandbox.signIn(page, 'chidi', face === 'phone' ? `/phone?link=${encodeURIComponent(own)}` : own);
    await expect(page.getByTestId(/^own-offer-/)).toHaveCount(2);
    await page.getByRole('textbox').fill('850000');
    await expect(page.getByTestId('estimated-apr')).toHaveText(/^\d+\.\d%$/);

    await tab(page, 'Today');
    await expect(page.getByText('Earned today')).toBeVisible();
    // Has to be read before the trade: both later checks compare with it.
    const before = await amountIn(page);

    const ads = '/api/v1/my_offers/fiat_summary?coin_currency=ngnk&offer_type=sell';
    const [offer] = await (await page.request.get(ads)).json();
    const { ref } = (await sandbox.do('take-offer', { id: `${offer.id}`, username: 'adaeze' })) as { ref: string };
    await sandbox.do('release-trade', { ref });
    // The margin on the offer's smallest amount: 100000 at a price of 1.02 brings 100000 * 0.02 =
    // 2000.
    const gain = offer.min_amount * (offer.fixed_coin_price - 1);

    await tab(page, 'Income');
    await expect(page.getByTestId(/^income-/)).toHaveCount(7);
    expect(await amountIn(page)).toBeCloseTo(before + gain);
    await page
      .getByTestId(/^income-/)
      .first()
      .click();
    await expect(page.getByText('Deposits, by number')).toBeVisible();
    await tab(page, 'Today');
    await expect(page.getByText('Earned today')).toBeVisible();
    expect(await amountIn(page)).toBeCloseTo(before + gain);
  });
}
