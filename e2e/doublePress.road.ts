/*
 * Presses twice on one spot and checks that the second press does nothing to whatever has appeared
 * there since. `pressTwice` works by coordinates, not by element, because the button may be gone
 * by then. The test first takes offers from the API by payment method, then goes through the short
 * way to a trade and the longer one with a bank and a confirmation. POST requests are recorded to
 * prove that no trade was opened unasked.
 */
import type { Locator, Page } from '@playwright/test';
import type { OfferRecord, OffersAnswer } from '@/features/p2p/offers/records';
import { expect, test } from './fixtures';

/** Two presses at one place, as quickly as people press who think that the first one was lost. */
async function pressTwice(page: Page, button: Locator, gap: number) {
  // Measured once, before the first press; the second must hit the same point even if another
  // button now lies there.
  const { x = 0, y = 0, width = 0, height = 0 } = (await button.boundingBox()) ?? {};
  const at = [x + width / 2, y + height / 2] as const;
  const isPhone = await page.evaluate(() => navigator.maxTouchPoints > 0);
  const press = () => (isPhone ? page.touchscreen.tap(...at) : page.mouse.click(...at));
  await press();
  await page.waitForTimeout(gap);
  await press();
}

for (const face of ['website', 'phone'] as const)
  test(`${face}: the second press of a double one never reaches what the first one brought`, async ({
    sandbox,
    open,
  }) => {
    const query = 'scope=public&offer_type=sell&coin_currency=btc&country_code=vn';
    const { offers } = (await (await fetch(`${sandbox.url}/api/v1/offers?${query}`)).json()) as OffersAnswer;
    // The cast hides a missing offer: without one for this method, `visit` fails when it takes the
    // offer apart.
    const paidBy = (method: string) => offers.find(one => one.payment_method === method) as OfferRecord;
    const page = await open(face);
    // In a narrow window the next step stands where the last one stood.
    await page.setViewportSize({ width: 390, height: 844 });
    await sandbox.signIn(page, 'linh');
    const visit = async ({ id, canonical_name }: OfferRecord) => {
      const path = `/btc/vn/offers/${id}-${canonical_name}`;
      await page.goto(face === 'phone' ? `/phone?link=${encodeURIComponent(path)}` : path);
      // A trial click presses nothing but waits until the button could be pressed, since
      // `pressTwice` itself does no such waiting.
      await page.getByTestId('open-trade').click({ trial: true });
    };
    const opened: string[] = [];
    page.on('request', request => request.method() === 'POST' && opened.push(new URL(request.url()).pathname));

    // Different gaps, in milliseconds, because the next step may appear sooner or later than the
    // second press.
    for (const gap of [150, 250, 350]) {
      await visit(paidBy('fiat_wallet'));
      await pressTwice(page, page.getByTestId('open-trade'), gap);
      const pay = page.getByRole('button', { name: /^Pay .* now$/ });
      await expect(pay).toBeVisible();
      // A press that got through may take effect late, so the button has to be there still after
      // 700 ms.
      await page.waitForTimeout(700);
      await expect(pay).toBeVisible();
    }
    // Had a second press reached the pay button, a trade would have been posted here.
    expect(opened).not.toContain('/api/v1/trades');

    await visit(paidBy('local_bank'));
    await page.getByTestId('open-trade').click();
    await page.getByTestId('from-bank-name').click();
    await page.getByText('Vietcombank', { exact: true }).click();
    await page.getByRole('button', { name: 'Confirm', exact: true }).click();
    const openIt = page.getByRole('button', { name: 'Open the trade' });
    await openIt.click({ trial: true });
    await pressTwice(page, openIt, 350);
    await expect(page.getByTestId('trade-now')).toBeVisible();
    await page.waitForTimeout(700);
    await expect(page.getByTestId('trade-now')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
