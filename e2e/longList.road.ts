import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

/** The offer in the middle of the screen, and where its row begins; nothing when no row is there. */
const offerInSight = (page: Page) =>
  page.evaluate(() => {
    const middle = document.elementFromPoint(window.innerWidth / 2, window.innerHeight / 2);
    const row = middle?.closest('[data-testid^="offer-item-"]');
    return row && { offer: row.getAttribute('data-testid'), top: Math.round(row.getBoundingClientRect().top) };
  });

test('a thousand offers are read to the end, and whoever comes back from one finds it where it was', async ({
  phone,
  sandbox,
}) => {
  await sandbox.do('stop-market'); // offers stand in the order of their prices
  await sandbox.do('many-offers', { count: '1000', country: 'vn', coin: 'btc', side: 'sell' });
  await phone.goto('/btc/vn');
  const rows = phone.getByTestId(/^offer-item-/);
  await rows.first().waitFor();
  await phone.mouse.move(195, 422);
  for (let flick = 0; flick < 25; flick += 1) await phone.mouse.wheel(0, 1200);
  // Rows come where the reader lands, and then around it, until nothing moves any more.
  let before = await offerInSight(phone);
  await expect(async () => {
    const last = before;
    before = await offerInSight(phone);
    expect(before).toBeTruthy();
    expect(before).toEqual(last);
    expect(await rows.count()).toBeGreaterThan(20);
  }).toPass({ intervals: [500] });

  await phone.mouse.click(195, 422);
  await expect(phone.getByText('You receive')).toBeVisible();
  await phone.goBack();
  await expect.poll(() => offerInSight(phone)).toEqual(before);

  await phone.setViewportSize({ width: 844, height: 390 });
  await expect.poll(() => offerInSight(phone)).toBeTruthy();

  // High enough for the last offer and the links below the list.
  await phone.setViewportSize({ width: 844, height: 1200 });
  await phone.mouse.wheel(0, 1_000_000);
  await expect(phone.getByText('Terms and policies')).toBeInViewport();
  await expect(rows.last()).toBeInViewport();
  expect(await rows.count()).toBeLessThan(100);
});
