/*
 * Writes one article in two tabs of the same browser context, which share a draft: what is typed
 * in one turns up in the other, survives a reload and is gone from both once it is sent. On the
 * way it checks that a refused article puts the focus on the field that needs work, and that a
 * cover picture can be chosen and removed.
 */
import { expect, test } from './fixtures';

const PICTURE = 'public/favicon.png';

test('an article grows in two tabs, marks can be taken back, and after sending it one knows what comes', async ({
  website,
  sandbox,
}) => {
  await sandbox.signIn(website, 'linh', '/home/vn-en/submit-post');
  const other = await website.context().newPage();
  await other.goto('/home/vn-en/submit-post');

  // Title and text are missing: the first of them is where one goes on.
  await website.getByRole('button', { name: 'Send article' }).click();
  await expect(website.getByLabel(/^Title/)).toBeFocused();

  const text = website.getByLabel(/^Your article/);
  await text.pressSequentially('Pay only here');
  // Selects the last word alone, so Bold has to wrap "here" and leave "Pay only " as it was.
  await text.press('Control+Shift+ArrowLeft');
  await website.getByRole('button', { name: 'Bold' }).click();
  await expect(text).toHaveValue('Pay only **here**');
  await expect(text).toBeFocused();
  await text.press('Control+z');
  await expect(text).toHaveValue('Pay only here');

  await expect(other.getByLabel(/^Your article/)).toHaveValue('Pay only here');
  // The title is far above the button, and out of sight.
  await website.setViewportSize({ width: 390, height: 600 });
  const title = website.getByLabel(/^Title/);
  // Seven letters and a space, too short for the ten that are asked for.
  await title.fill('Pay here');
  await website.getByRole('button', { name: 'Send article' }).click();
  await expect(title).toBeFocused();
  await expect(title).toBeInViewport();
  await expect(website.getByText('Write 10 letters or more.')).toBeInViewport();
  await other.getByLabel(/^Title/).fill('Where to pay, and where not');
  await expect(website.getByLabel(/^Title/)).toHaveValue('Where to pay, and where not');
  await website.reload();
  await expect(text).toHaveValue('Pay only here');

  // The wait starts before the click, or the chooser could open unnoticed.
  const chooser = website.waitForEvent('filechooser');
  await website.getByRole('button', { name: 'Choose a picture' }).click();
  await (await chooser).setFiles(PICTURE);
  await expect(website.getByTestId('post-submission-preview-cover-image')).toBeVisible();
  await website.getByRole('button', { name: 'Remove' }).click();
  await expect(website.getByTestId('post-submission-preview-cover-image')).toBeHidden();

  await website.getByRole('button', { name: 'Send article' }).click();
  await website.getByRole('button', { name: 'Back to the forum' }).click();
  await expect(website).toHaveURL(/\/forum\/vn/);
  // The other tab wasn't touched since: sending has to empty the shared draft there too.
  await expect(other.getByLabel(/^Title/)).toHaveValue('');
});
