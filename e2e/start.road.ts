import { expect, test } from './fixtures';

test('the website opens', async ({ website }) => {
  await website.goto('/');
  await expect(website.getByRole('banner')).toContainText('Vantorix');
});

test('the phone app opens', async ({ phone }) => {
  await phone.goto('/phone');
  await expect(phone.getByRole('tab', { name: 'P2P' })).toBeVisible();
});
