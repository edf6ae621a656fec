/*
 * Tries the dialogs of the catalogue page with keyboard, mouse and pull. The tests look at three
 * things: where the focus goes when a dialog closes, what closes a dialog and what leaves it open,
 * and how often a confirmed action runs. Each test loads its own catalogue entry, and none of them
 * signs in.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const focused = (page: Page) => page.evaluate(() => document.activeElement?.textContent);

test('dialogs lie on each other, and each gives the keyboard back to where it was', async ({ website }) => {
  await website.goto('/catalogue#Kit%20BottomSheet');
  // Pressing a key through the locator focuses the button first, which is why the focus can be
  // expected back on it at the end.
  await website.getByRole('button', { name: 'Trigger' }).press('Enter');
  const sheet = website.getByRole('dialog', { name: 'Remind the buyer' });
  await expect(sheet).toBeFocused();

  await sheet.getByRole('button', { name: 'Remind now' }).press('Enter');
  const question = website.getByRole('dialog', { name: 'Send an SMS?' });
  await expect(question).toBeFocused();
  await website.keyboard.press('Escape');
  await expect(question).toBeHidden();
  // Escape closed just the upper dialog, and the focus is back on the button inside the sheet that
  // opened it.
  expect(await focused(website)).toBe('Remind now');

  await expect(website.locator('html')).not.toHaveAttribute('data-rests'); // at first a dialog takes no press
  // A press near the window's corner, outside the sheet, closes it.
  await website.mouse.click(5, 5);
  await expect(sheet).toBeHidden();
  expect(await focused(website)).toBe('Trigger');
});

test('a notice stands over an open dialog and can be tapped away', async ({ website }) => {
  await website.goto('/catalogue#Kit%20BottomSheet');
  await website.getByRole('button', { name: 'Trigger' }).click();
  await website.getByRole('button', { name: 'Remind now' }).click();
  await website.getByTestId('dialog-confirm').click();
  const notice = website.getByRole('alert');
  await expect(notice).toHaveText('The buyer was reminded');
  await notice.click();
  await expect(notice).toHaveCount(0);
  // The tap that removed the notice must not count as a press outside the sheet.
  await expect(website.getByRole('dialog')).toBeVisible();
});

test('a sheet on a phone is pulled down to close it', async ({ phone }) => {
  await phone.goto('/catalogue#Kit%20BottomSheet');
  await phone.getByRole('button', { name: 'Trigger' }).click();
  const sheet = phone.getByRole('dialog');
  const { x = 0, y = 0, width = 0 } = (await sheet.boundingBox()) ?? {};
  // Takes hold 10 pixels below the sheet's top edge and pulls to 140, so 130 pixels down in eight
  // small moves. A single jump would not look like a finger's pull.
  await phone.mouse.move(x + width / 2, y + 10);
  await phone.mouse.down();
  await phone.mouse.move(x + width / 2, y + 60, { steps: 4 });
  await phone.mouse.move(x + width / 2, y + 140, { steps: 4 });
  await phone.mouse.up();
  await expect(sheet).toHaveCount(0);
});

test('a payment is released once, however often the button is pressed, and never by leaving the question', async ({
  website,
}) => {
  await website.goto('/catalogue#ConfirmDialog');
  const question = website.getByRole('dialog', { name: /Release/ });
  const released = website.getByText('onConfirm()');
  // Both ways out are tried before the release, so a call made by either would show in the zero
  // count below.
  for (const leave of ['Not yet', 'Close']) {
    await website.getByRole('button', { name: 'Trigger' }).click();
    await question.getByRole('button', { name: leave }).click();
    await expect(question).toBeHidden();
  }
  await expect(released).toHaveCount(0);

  await website.getByRole('button', { name: 'Trigger' }).click();
  await question.getByRole('button', { name: 'Release' }).dblclick();
  // These keys arrive while the release may still be running: Enter must not start another, and
  // Escape must not break it off. The disabled 'Not yet' shows that the question is waiting.
  await website.keyboard.press('Enter');
  await website.keyboard.press('Escape');
  await expect(question.getByRole('button', { name: 'Not yet' })).toBeDisabled();
  await expect(website.getByRole('alert')).toHaveText('Released');
  await expect(question).toBeHidden();
  await expect(released).toHaveCount(1);
});
