import { expect, test } from './fixtures';

test('two people mine in one room and see each other', async ({ sandbox, website, phone }) => {
  await sandbox.signIn(website, 'linh', '/kovra/vn');
  await website.getByTestId('create-new-mining-room').click();
  await website.getByRole('radio', { name: /^Two friends/ }).click();
  await website.getByTestId('submit-mining-room').click();
  const invitation = website.getByRole('heading', { name: /^Invite friends to room / });
  await website.getByTestId('your-room').getByRole('button', { name: 'Invite' }).click();
  const id = (await invitation.innerText()).replace(/\D/g, '');

  await sandbox.signIn(phone, 'chidi', `/phone?link=${encodeURIComponent('/kovra/ng')}`);
  await phone.getByTestId('search-mining-room').fill(id);
  await phone.getByRole('button', { name: `Join room ${id}` }).click();
  for (const page of [website, phone]) {
    await expect(page.getByTestId('room-members')).toHaveText('In this room: linh, chidi');
    await expect(page.getByTestId('your-room').getByText('Mining')).toBeVisible();
  }
});
