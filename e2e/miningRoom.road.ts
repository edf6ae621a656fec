/*
 * Tests mining rooms between two signed-in people and on a narrow screen. In the first test one
 * person creates a room on the website, the other finds it from the phone face by its number, and
 * both pages must then agree on who is inside.
 */
import { cutLine, expect, test } from './fixtures';

test('two people mine in one room and see each other', async ({ sandbox, website, phone }) => {
  await sandbox.signIn(website, 'linh', '/kovra/vn');
  await website.getByTestId('create-new-mining-room').click();
  await website.getByRole('radio', { name: /^Two friends/ }).click();
  await website.getByTestId('submit-mining-room').click();
  const invitation = website.getByRole('heading', { name: /^Invite friends to room / });
  await website.getByTestId('your-room').getByRole('button', { name: 'Invite' }).click();
  // Keeps the digits of the heading: "Invite friends to room 123" gives "123". Any other digit in
  // that heading would end up in the number.
  const id = (await invitation.innerText()).replace(/\D/g, '');

  await sandbox.signIn(phone, 'chidi', `/phone?link=${encodeURIComponent('/kovra/ng')}`);
  await phone.getByTestId('search-mining-room').fill(id);
  await phone.getByRole('button', { name: `Join room ${id}` }).click();
  for (const page of [website, phone]) {
    await expect(page.getByTestId('room-members')).toHaveText('In this room: linh, chidi');
    await expect(page.getByTestId('your-room').getByText('Mining')).toBeVisible();
  }
});

test('a button that says why nothing was sent stays on a narrow screen', async ({ sandbox, phone, expectProblem }) => {
  await sandbox.signIn(phone, 'linh', `/phone?link=${encodeURIComponent('/kovra/vn')}`);
  const open = phone.getByTestId('create-new-mining-room');
  await open.click();
  await phone.getByRole('radio', { name: /^Two friends/ }).click();
  expectProblem(/ERR_INTERNET_DISCONNECTED/);
  await cutLine(phone);
  await phone.getByTestId('submit-mining-room').click();
  await expect(open).toContainText('You were offline');
  const { x = 0, width = 0 } = (await open.boundingBox()) ?? {};
  // The right edge must lie within the screen: x 200 and width 150 give 350, which fits a width of
  // 390. An unknown screen size counts as 0 and fails.
  expect(x + width).toBeLessThan(phone.viewportSize()?.width ?? 0);
});
