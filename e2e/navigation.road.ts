/*
 * Covers visits that leave the usual path: an address without a page, a country closed for
 * maintenance, a language that has to outlast a reload, and scripts that are gone after a new
 * version. Expected problems are announced before the steps that cause them.
 */
import { expect, test } from './fixtures';

test('an address that no page has says so and keeps its text', async ({ website, expectProblem }) => {
  expectProblem(/status of 404/);
  await website.goto('/home/vn/no-such-page');
  await expect(website.getByText("This page doesn't exist")).toBeVisible();
  await expect(website).toHaveURL('/home/vn/no-such-page');
});

test('during maintenance pages are closed, and open at the same address afterwards', async ({ sandbox, website }) => {
  await sandbox.do('maintenance', { country: 'vn', closed: 'true' });
  await sandbox.signIn(website, 'linh', '/home/vn/notifications');
  await expect(website.getByText("We'll be back soon")).toBeVisible();

  await sandbox.do('maintenance', { country: 'vn', closed: 'false' });
  // The page is loaded again without naming an address, which shows that the closed page had kept
  // the one asked for.
  await website.reload();
  await expect(website.getByText('Welcome to Vantorix.')).toBeVisible();
});

test('another language holds for the next visit too', async ({ website, expectProblem }) => {
  expectProblem(/status of 404/);
  await website.goto('/home/vn/no-such-page');
  await website.getByRole('button', { name: 'Vietnam · English' }).click();
  await website.getByRole('radio', { name: 'Tiếng Việt' }).click();
  await expect(website.getByText('Trang này không tồn tại')).toBeVisible();
  await website.reload();
  await expect(website.getByText('Trang này không tồn tại')).toBeVisible();
});

test('a window that was open when a new version came out finds its way into it', async ({ website, expectProblem }) => {
  expectProblem(/status of 404|Loading module/);
  await website.goto('/');
  // The first page must have its scripts before they are blocked below, or it could not show the
  // menu at all.
  await website.getByTestId('menu-login').waitFor();
  let isOld = true;
  // While isOld holds, scripts under this path answer 404, as if their files had been replaced.
  // The flag is read at each request, so the change below takes effect at once.
  await website.route(/\/js\/web\//, code => (isOld ? code.fulfill({ status: 404 }) : code.continue()));
  await website.route(/\/login$/, page => {
    // Asking the server for the login page counts as reaching the new version; from then on
    // scripts are delivered again.
    isOld = false;
    return page.continue();
  });
  await website.getByTestId('menu-login').click();
  await website.getByRole('button', { name: 'Reload' }).click();
  await website.getByRole('button', { name: 'Reload' }).click();
  await expect(website.getByText('Email me a login link')).toBeVisible();
});
