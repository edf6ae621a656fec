/*
 * Follows a request to trade in another country from the form to the decision, once on the website
 * and once in the phone app. The page stays open while `sandbox.do` approves the request. The last
 * check therefore passes only if the answer reaches a page that nobody reloaded.
 */
import { exampleFile } from '../sandbox/exampleFiles';
import { expect, test } from './fixtures';

for (const face of ['website', 'phone'] as const)
  test(`${face}: somebody asks to trade in another country and sees the answer as it comes`, async ({
    sandbox,
    open,
  }) => {
    const page = await open(face);
    const path = '/btc/vn/create-cross-country-trade-request';
    // Signing in comes first, since localStorage belongs to a site and needs one of its pages
    // open.
    await sandbox.signIn(page, 'chidi');
    // The phone app stays in the market that its user chose last.
    await page.evaluate(() => localStorage.setItem('phone:country-code', '"vn"'));
    await page.goto(face === 'phone' ? `/phone?link=${path}` : path);

    // The wait for the chooser starts together with the click; begun afterwards, it could miss the
    // event.
    const [chooser] = await Promise.all([
      page.waitForEvent('filechooser'),
      page.getByRole('button', { name: 'Choose a picture' }).click(),
    ]);
    await chooser.setFiles(exampleFile('passport.png'));
    await expect(page.getByText('passport.png')).toBeVisible();
    await page.getByTestId('document-type').click();
    await page.getByRole('option', { name: 'Passport' }).click();
    await page.getByRole('button', { name: 'Send request' }).click();
    await expect(page.getByText('In review')).toBeVisible();

    await sandbox.do('decide-cross-country-request', { username: 'chidi', status: 'approved' });
    await expect(page.getByText('You can now trade in Vietnam.')).toBeVisible();
  });
