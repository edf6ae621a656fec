/*
 * Takes photos of an ID with the app's own camera, through a lost connection and a turned phone,
 * until the documents are accepted; a second test shows what the website offers instead. Taking a
 * photo and using it are separate helpers, so that a test can go back or cut the network between
 * the two.
 */
import type { Page } from '@playwright/test';
import { findTestBrowser } from '../scripts/chromium';
import { expect, test } from './fixtures';

// A camera that shows a turning disc, and that nobody is asked for.
const args = ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'];
// These options belong to the browser and not to a page, so they hold for both tests here.
test.use({ launchOptions: { executablePath: findTestBrowser(), args } });

/**
 * Not exact: a string fits anywhere in the name, so "Buy" also finds "Buy from …".
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();

async function photograph(page: Page, side: string) {
  // Both sides have the same button, so the title is awaited first to know which one is
  // photographed.
  await expect(page.getByText(side)).toBeVisible();
  await press(page, 'Take a photo');
  await expect(page.getByText('Are all four corners in the photo')).toBeVisible();
}
/** The camera's disc is no document: now and then it looks blurred. After a cut line the button says that, too. */
const usePhoto = (page: Page) => press(page, /^Use (photo|it anyway)/);

test('an ID and a face, taken with the own camera, bring the second level', async ({
  phone,
  sandbox,
  expectProblem,
}) => {
  await sandbox.signIn(phone, 'hoa', '/phone?link=/home/vn/kyc/ekyc');
  await press(phone, 'Continue');
  await press(phone, 'ID card');
  await photograph(phone, 'Front of your ID');

  await press(phone, 'Back');
  await photograph(phone, 'Front of your ID');

  expectProblem(/ERR_INTERNET_DISCONNECTED|Nothing was sent/);
  // The network goes after the photo is taken, so the cut hits the saving. The second press must
  // save the same photo without a new one.
  await phone.context().setOffline(true);
  await usePhoto(phone);
  await expect(phone.getByText("We couldn't save this photo.")).toBeVisible();
  await phone.context().setOffline(false);
  await usePhoto(phone);

  await expect(phone.getByText('Back of your ID')).toBeVisible();
  // Wider than high counts as a turned phone. The photo is taken only after turning back.
  await phone.setViewportSize({ width: 844, height: 390 });
  await expect(phone.getByText('Hold your phone upright.')).toBeVisible();
  await phone.setViewportSize({ width: 390, height: 844 });
  await photograph(phone, 'Back of your ID');
  await usePhoto(phone);
  await press(phone, 'Send for review');

  // Checking takes longer than the usual wait, so this step and the last get 20 seconds each.
  await expect(phone.getByText('Your photos are ready')).toBeVisible({ timeout: 20_000 });
  await press(phone, 'Send for review');
  await expect(phone.getByText('Your documents are accepted')).toBeVisible({ timeout: 20_000 });
});

test('on the website, which has no such camera, a first trade stays open while another way is found', async ({
  website,
  sandbox,
}) => {
  await sandbox.do('stop-market');
  await sandbox.signIn(website, 'hoa', '/btc/vn');
  await website.getByTestId('best-offers-list-item').first().getByRole('button', { name: 'Buy' }).click();
  await website.getByTestId('open-trade').click();

  await expect(website.getByText('Open Vantorix on your phone to continue.')).toBeVisible();
  await press(website, 'Verify in another way');
  await expect(website.getByRole('button', { name: 'Verify now' })).toBeVisible();
  // Choosing another way must not close the trade behind it.
  await expect(website.getByTestId('trade-summary')).toBeVisible();
});
