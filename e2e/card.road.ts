/*
 * Buys bitcoin by card on both faces: the amount is quoted, the partner's form is paid in a frame,
 * and the buyer ends up back in the app.
 */
import { expect, test } from './fixtures';

for (const face of ['website', 'phone'] as const)
  test(`coin is paid for at the card partner, who sends people back (${face})`, async ({ sandbox, open }) => {
    const page = await open(face);
    const place = '/btc/vn/simplex/create';
    await sandbox.signIn(page, 'linh', face === 'phone' ? `/phone?link=${place}` : place);
    await page.getByLabel('You pay').fill('100');
    await expect(page.getByLabel('You get')).toHaveValue(/^0\.00\d+$/);
    await page.getByRole('button', { name: 'Buy BTC' }).click();
    await page.getByRole('button', { name: 'Continue' }).click();

    // The partner's page is a document of its own, so locators of the outer page don't reach into
    // it.
    const partner = page.frameLocator('iframe');
    await expect(partner.getByText('linh@example.com')).toBeVisible();
    await partner.getByRole('button', { name: 'Pay' }).click();
    await expect(page.getByText('What happens next')).toBeVisible();
    await page.getByRole('button', { name: 'Back to home' }).click();
    await expect(page.getByText('What happens next')).toHaveCount(0);
  });
