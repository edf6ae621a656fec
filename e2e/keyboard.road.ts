/*
 * Walks through the pages with the keyboard alone, or nearly so, and checks after the presses
 * where the focus is. The roads share two helpers: one sends keys in order, the other runs inside
 * the page and tells whether the focused element is really on top at its place. Most steps first
 * wait for the content to be there, because a key that is pressed too early would go to a page
 * that is still being built.
 */
import type { Page } from '@playwright/test';
import { exampleFile } from '../sandbox/exampleFiles';
import { expect, test } from './fixtures';

/** Whether what has the focus can be seen, instead of lying below something else, such as a bar that stays. */
const isFocusInSight = () => {
  // This runs in the browser through `evaluate`, so it can't use anything from outside its own
  // body.
  const element = document.activeElement as HTMLElement;
  const { left, top, right, bottom } = element.getBoundingClientRect();
  // The middle of the element stands for the whole: a box from 100 to 300 across and 40 to 80 down
  // is looked up at (200, 60). Outside the window the browser finds null there, and the answer is
  // false.
  const seen = document.elementFromPoint((left + right) / 2, (top + bottom) / 2);
  // The topmost element may be a child, such as the text in a button, or a parent, where the
  // middle of the box isn't covered by the element itself. Anything else lies over it.
  return element.contains(seen) || seen?.contains(element) === true;
};
const press = async (page: Page, ...keys: string[]) => {
  for (const key of keys) await page.keyboard.press(key);
};

test('the keyboard skips the header, and its menus give the focus back', async ({ website }) => {
  await website.goto('/btc/vn');
  const market = website.getByRole('button', { name: 'Vietnam · English' });
  await expect(website.getByTestId('best-offers-list-item').first()).toBeVisible();
  await press(website, 'Tab');
  await expect(website.getByRole('link', { name: 'Skip to content' })).toBeFocused();
  await press(website, 'Enter', 'Tab');
  // Enter on the link and one more Tab must land inside the main part, past the links of the
  // header.
  await expect(website.getByRole('main').locator(':focus')).toHaveCount(1);

  const languages = website.getByRole('radiogroup', { name: 'Language' });
  await market.press('Enter');
  await expect(languages.locator(':focus')).toHaveCount(1);
  await press(website, 'Escape');
  await expect(languages).toBeHidden();
  await expect(market).toBeFocused();

  await market.press('Enter');
  await expect(languages.locator(':focus')).toHaveCount(1);
  await press(website, 'Shift+Tab', 'Shift+Tab'); // past the menu's own button
  await expect(languages).toBeHidden();
  // `:focus` matches nothing when the focus has fallen back to the body, so a count of one proves
  // that it went on to a real element.
  await expect(website.locator(':focus')).toHaveCount(1);

  // A page that begins with a field keeps the focus there.
  await website.getByRole('link', { name: 'Search' }).press('Enter');
  await expect(website.getByRole('searchbox')).toBeFocused();
});

test('whoever walks back through the market sees where they are', async ({ website }) => {
  await website.goto('/btc/vn');
  await expect(website.getByTestId('best-offers-list-item').first()).toBeVisible();
  // Starts in the footer and goes backwards, so that the page scrolls up and elements come into
  // sight at the upper edge, where a bar that stays could cover them.
  await website.getByRole('contentinfo').getByRole('link').first().focus();
  for (let step = 0; step < 40; step += 1) {
    await press(website, 'Shift+Tab');
    expect(await website.evaluate(isFocusInSight), `step ${step}`).toBe(true);
  }
});

test('on the phone the keyboard stays on the open tab', async ({ sandbox, phone }) => {
  await sandbox.signIn(phone, 'linh', '/phone');
  await phone.getByRole('tab', { name: 'Market' }).click();
  await expect(phone.getByRole('heading', { name: 'Buy Bitcoin with VND' })).toBeAttached();
  await phone.getByRole('tab', { name: 'Wallets' }).click();
  await expect(phone.getByRole('heading', { name: 'Wallets' })).toBeAttached();
  // Takes the focus off the tab that was just clicked. The Market tab was opened first on purpose
  // of the check: if its content could still be reached beneath Wallets, a Tab would land on
  // something covered.
  await phone.evaluate(() => (document.activeElement as HTMLElement).blur());
  for (let step = 0; step < 12; step += 1) {
    await press(phone, 'Tab');
    expect(await phone.evaluate(isFocusInSight), `step ${step}`).toBe(true);
  }
});

test('in the catalogue files arrive, menus let the keyboard go on, and a day can be taken back', async ({
  sandbox,
  website,
}) => {
  await sandbox.signIn(website, 'linh', '/catalogue');
  await website.goto('/catalogue#FileUpload');
  const chooser = website.waitForEvent('filechooser');
  await website.getByRole('button', { name: 'Choose a picture' }).click();
  await (await chooser).setFiles(exampleFile('receipt.png'));
  const sent = website.getByRole('main').getByRole('button', { name: 'receipt.png' });
  await expect(sent).toBeEnabled();
  // The name of the file alone could also stand beside a failed upload, so the failure text must
  // be absent too.
  await expect(website.getByText(/wasn't uploaded/)).toBeHidden();

  await website.goto('/catalogue#Form');
  const method = website.getByRole('combobox', { name: 'Payment method' });
  await method.press('ArrowDown');
  await press(website, 'Tab');
  await expect(website.getByRole('option')).toHaveCount(0);
  await expect(method).not.toBeFocused();
  await press(website, 'Shift+Tab');
  await expect(method).toBeFocused();

  await website.goto('/catalogue#DatePicker');
  const day = website.getByLabel('Date');
  await day.fill('2027-03-01');
  // Emptying the field and leaving it must not bring the earlier day back.
  await day.fill('');
  await press(website, 'Tab');
  await expect(day).toHaveValue('');
});

test('what a press in the list of wallets opens beside it is where the keyboard goes on', async ({
  sandbox,
  website: page,
}) => {
  await sandbox.signIn(page, 'linh', '/home/vn-en/dashboard/wallets');
  await page.getByRole('checkbox', { name: 'Hide empty' }).press('Space');
  await page.getByTestId('deposit-doge').press('Enter');
  await expect(page.getByRole('heading', { name: 'Dogecoin' })).toBeVisible();
  // The button has to be there before Tab is pressed, as the key moves on from wherever the focus
  // is at that moment.
  await expect(page.getByRole('button', { name: 'Copy: Your DOGE address' })).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Copy: Your DOGE address' })).toBeFocused();
});

test('the enter key sends what was typed, once however often it is pressed; where a press asks first, it only opens the question', async ({
  sandbox,
  website: page,
}) => {
  const sent: string[] = [];
  // Listens before the first page is opened, so that no POST of the road is missed.
  page.on('request', request => request.method() === 'POST' && sent.push(new URL(request.url()).pathname));
  await sandbox.signIn(page, 'linh', '/lending/vn-en/forms/usdt');
  const lend = page.getByTestId('lending-submit');
  await page.getByTestId('amount').press('Enter');
  await expect(lend).toBeDisabled();
  await expect(page.getByTestId('amount')).toBeFocused(); // whoever was too early goes on typing
  await page.getByTestId('amount').fill('10');
  await expect(lend).toBeEnabled();
  // The second Enter comes without waiting for an answer to the first; the emptied field then
  // shows that the request went through.
  await press(page, 'Enter', 'Enter');
  await expect(page.getByTestId('amount')).toHaveValue('');

  await page.goto('/home/vn-en/recurring-buy/schedule/create');
  await page.getByTestId('repeat_source_amount').fill('1,000,000');
  await press(page, 'Enter', 'Enter');
  await expect(page.getByTestId('confirm-schedule')).toContainText('1,000,000 VND');
  // Gives the second Enter time to do harm: had it confirmed the question, the question would be
  // gone by now or a request would be in `sent`.
  await page.waitForTimeout(700);
  await expect(page.getByTestId('confirm-schedule')).toBeVisible();
  // One entry covers three cases: the early Enter sent nothing, the double Enter sent one request,
  // and the schedule sent none. Paths outside `/api/` are left out, since pages post other things
  // as well.
  expect(sent.filter(path => path.startsWith('/api/'))).toEqual(['/api/v1/lending_requests']);
});
