/*
 * Takes one offer of its owner through its menu on both faces: off, on a schedule, and deleted at
 * the second try. Each step reads its result in the same row, so the steps build on each other and
 * the deletion comes last.
 */
import { expect, test } from './fixtures';

for (const face of ['website', 'phone'] as const) {
  test(`${face}: an owner switches an offer off, gives it hours and deletes it`, async ({
    sandbox,
    open,
    expectProblem,
  }) => {
    const page = await open(face);
    const own = '/usdt/vn/dashboard/escrow/offers';
    await sandbox.signIn(page, 'linh', face === 'phone' ? `/phone?link=${encodeURIComponent(own)}` : own);
    // Looked up anew at each use, so it can count 0 at the end. It must fit a single offer, as
    // Playwright refuses to press one of several.
    const offer = page.getByTestId(/^own-offer-/).filter({ hasText: 'USDT' });
    const choose = async (name: string) => {
      await offer.getByRole('button', { name: 'More for this offer' }).click();
      await page.getByRole('menuitem', { name }).click();
    };

    await offer.getByRole('switch').click();
    await expect(offer.getByText('Off')).toBeVisible();

    await choose('Schedule');
    await page.getByRole('switch', { name: 'Only show at certain times' }).click();
    await page.getByRole('button', { name: 'Save' }).click();
    await expect(offer.getByText('08:00 – 22:00')).toBeVisible();

    expectProblem(/422/);
    // Set right before the first deletion, which has to leave the offer in place. Nothing is
    // healed before the second, which is expected to succeed.
    await sandbox.do('fail', { path: '/api/v1/my_offers', status: '422' });
    const remove = async () => {
      await choose('Delete');
      await page.getByRole('button', { name: 'Delete' }).click();
    };
    await remove();
    await expect(page.getByText("We couldn't delete your offer.")).toBeVisible();
    if (face === 'phone') await page.getByRole('button', { name: 'Close' }).click();
    await page.waitForTimeout(700); // two presses that are closer count as one
    await remove();
    await expect(page.getByText('Your offer is deleted.')).toBeVisible();
    await expect(offer).toHaveCount(0);
  });
}
