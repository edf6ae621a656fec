/*
 * Tests single components in the browser, each opened in the catalogue by the name behind the #.
 * They cover an amount field that formats while typing, a form filled without the mouse, and
 * copying to the clipboard. Results are read from the focused field, from the clipboard, and from
 * the texts in which the catalogue shows the calls a component made.
 */
import { expect, test } from './fixtures';

/** Where the caret stands in the field that has the focus: "1,2|34". */
const readField = () => {
  // This function runs inside the page through evaluate, so it must not use anything from the
  // surrounding module.
  const { value, selectionStart } = document.activeElement as HTMLInputElement;
  const at = selectionStart ?? 0;
  return `${value.slice(0, at)}|${value.slice(at)}`;
};

test('an amount is formatted while it is typed, and the caret stays behind the typed digit', async ({ website }) => {
  await website.goto('/catalogue#NumberFormatInput');
  const amount = website.getByRole('textbox', { name: 'You receive' });
  const press = async (keys: string) => {
    for (const key of keys.split(' ')) await website.keyboard.press(key);
    return website.evaluate(readField);
  };

  await amount.click();
  // Nine decimals are typed and eight are kept: the last 9 is dropped.
  expect(await press('1 2 3 4 . 1 2 3 4 5 6 7 8 9')).toBe('1,234.12345678|');
  // The 9 goes in behind the 1, so 1,234 becomes 19,234 and the caret stands before the comma that
  // has moved.
  expect(await press('Home ArrowRight 9')).toBe('19|,234.12345678');
  expect(await press('8 7')).toBe('1,987|,234.12345678');
  // The two digits typed last go again, and the letter x is ignored.
  expect(await press('Backspace Backspace x')).toBe('19|,234.12345678');
  // Two presses remove one digit: the comma uses up one of them, the other takes the 2, and 1934
  // is grouped anew as 1,934.
  expect(await press('Delete Delete')).toBe('1,9|34.12345678');

  await amount.selectText();
  // The text arrives in one piece, as with a paste. Its dot groups thousands and its comma is the
  // decimal sign, so the field shows 1,234.5 and onChange gets 1234.5.
  await website.evaluate(() => document.execCommand('insertText', false, '1.234,5 ₫'));
  expect(await website.evaluate(readField)).toBe('1,234.5|');
  await expect(website.getByText('onChange("1234.5")')).toBeVisible();
});

test('a form is filled with the keyboard alone', async ({ website }) => {
  await website.goto('/catalogue#Form');
  const amount = website.getByRole('textbox', { name: 'Amount' });
  await amount.focus();
  await website.keyboard.press('Tab');
  await expect(website.getByText('Please fill this in.')).toBeVisible();
  await expect(amount).toHaveAccessibleDescription('Please fill this in.');
  // A comma is taken as the decimal sign too; the form submits 0.05 at the end.
  await amount.pressSequentially('0,05');
  await expect(website.getByText('Please fill this in.')).toBeHidden();

  const method = website.getByRole('combobox', { name: 'Payment method' });
  await method.press('ArrowDown');
  await expect(website.getByRole('option', { name: 'Vietcombank' })).toBeFocused();
  // Closing the list without a choice has to give the focus back to the field, or the next key
  // would go nowhere.
  await website.keyboard.press('Escape');
  await expect(method).toBeFocused();
  await method.press(' ');
  // A letter jumps to an option that begins with it, and Enter takes it.
  await website.keyboard.press('m');
  await website.keyboard.press('Enter');
  await expect(method).toHaveText('MoMo');

  await website.getByRole('radio', { name: 'Buy' }).press('ArrowRight');
  await website.keyboard.press(' ');
  await website.getByRole('button', { name: 'Publish' }).press('Enter');
  await expect(website.getByText('onSubmit("sell", "0.05", "momo")')).toBeVisible();
});

test('an address counts as copied only when it is on the clipboard', async ({ website }) => {
  const context = website.context();
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await website.goto('/catalogue#CopiableArea');
  const value = await website.getByRole('textbox', { name: 'value' }).inputValue();
  const onClipboard = () => website.evaluate(() => navigator.clipboard.readText());
  await website.getByRole('button', { name: 'Copy' }).click();
  await expect(website.getByRole('button', { name: 'Copied' })).toBeVisible();
  expect(await onClipboard()).toBe(value);

  await website.goto('/catalogue#CopiableButton');
  // Makes every later write in this page fail. The clipboard then still holds the value from the
  // first half, which the last check confirms.
  await website.evaluate(() => {
    navigator.clipboard.writeText = () => Promise.reject(new DOMException('Document is not focused.'));
  });
  await website.getByRole('button', { name: 'Copy' }).click();
  await expect(website.getByRole('alert')).toContainText('copy');
  await expect(website.getByRole('button', { name: 'Copied' })).toHaveCount(0);
  expect(await onClipboard()).toBe(value);
});
