/*
 * Follows one sell offer from the phone form to another user's screen. The first user publishes
 * it, the API tells how many there are and under which id, and the second user opens it by that
 * id. The amounts tie the steps together: 240500 finds the new offer, 300000 shows that the edit
 * arrived.
 */
import type { OffersAnswer } from '@/features/p2p/offers/records';
import { expect, test } from './fixtures';

test('an offer of money from one page is on the market once, and changes while others look at it', async ({
  sandbox,
  phone,
  website,
}) => {
  await sandbox.signIn(phone, 'linh', `/phone?link=${encodeURIComponent('/vndk/vn/offers/create/sell')}`);
  await phone.getByLabel('How much you sell').fill('240500');
  await phone.getByRole('combobox', { name: 'Bank' }).click();
  await phone.getByRole('option', { name: 'Techcombank' }).click();
  await phone.getByLabel('Account number').fill('0071001234567');
  await expect(phone.getByLabel('Name on the account')).toHaveValue('TRẦN THỊ LINH');
  // Two quick presses must still make one offer, which the count below checks.
  await phone.getByRole('button', { name: 'Create offer' }).dblclick();
  await expect(phone.getByText('Your offer is live.')).toBeVisible();
  await phone.getByRole('button', { name: 'Close' }).click();

  // Requests made through the page share its cookies, so scope=my is answered for the user signed
  // in on the phone.
  const { offers } = (await (await phone.request.get('/api/v1/offers?scope=my')).json()) as OffersAnswer;
  const published = offers.filter(one => one.total_amount === '240500');
  expect(published).toHaveLength(1);

  const { id, canonical_name } = published[0] as OffersAnswer['offers'][number];
  await sandbox.signIn(website, 'minhanh', `/vndk/vn/offers/${id}-${canonical_name}`);
  await expect(website.getByText('240,500 VNDK')).toBeVisible();

  await phone.getByRole('button', { name: 'Edit offer' }).click();
  await phone.getByRole('textbox', { name: 'How much you sell' }).fill('300000');
  await phone.getByRole('button', { name: 'Update' }).click();
  await expect(phone.getByText('Your offer is saved.')).toBeVisible();
  await phone.getByRole('button', { name: 'Close' }).click();
  await expect(phone.getByText('300,000 VNDK')).toBeVisible();
  await website.reload();
  await expect(website.getByText('300,000 VNDK')).toBeVisible();
});
