import { expect, test } from './fixtures';

test('the website opens', async ({ website }) => {
  await website.goto('/');
  await expect(website.getByRole('link', { name: 'Vantorix', exact: true })).toBeVisible();
});

test('the phone app opens', async ({ phone }) => {
  await phone.goto('/phone');
  await expect(phone.getByRole('tab', { name: 'Market' })).toBeVisible();
});
