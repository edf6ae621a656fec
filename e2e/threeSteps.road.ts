/*
 * Follows the offer form through its steps, once creating an offer on the phone and once editing
 * one on the website. The first test has an attempt refused, sends the offer again, then looks for
 * it through the API and as another user. The second uses the browser's back button between steps.
 * Both check that typed values survive the detour.
 */
import { expect, test } from './fixtures';

test('a seller writes an offer in three steps; a refusal takes nothing from them, and others find what they wrote', async ({
  sandbox,
  phone,
  website,
  expectProblem,
}) => {
  await sandbox.signIn(phone, 'linh', `/phone?link=${encodeURIComponent('/usdt/vn/offers/create/sell')}`);
  const press = (name: string) => phone.getByRole('button', { name, exact: true }).click();
  await press('Add new +');
  await phone.getByRole('combobox', { name: 'Bank' }).click();
  await phone.getByRole('option', { name: 'Techcombank' }).click();
  await phone.getByLabel('Account number').fill('0071001234567');
  // The test never types this name; it has to appear by itself after the account number.
  await expect(phone.getByLabel('Name on the account')).toHaveValue('TRẦN THỊ LINH');
  await press('Save');
  await expect(phone.getByRole('radio', { name: /Techcombank/ })).toBeChecked();

  await press('Next');
  await phone.getByRole('tab', { name: 'Fixed price' }).click();
  // The comma groups thousands, so this is 2540, about a tenth of the price entered next, and the
  // form asks about a missing digit.
  await phone.getByLabel('Price per coin').fill('2,540');
  await expect(phone.getByText(/Is a digit missing/)).toBeVisible();
  await phone.getByLabel('Price per coin').fill('25400.5');
  await phone.getByLabel('Quantity').fill('24.05');
  await press('Next');
  await phone.getByLabel('Terms').fill('Only from your own account.');
  await press('Preview');
  // Announced first, so that the 422 provoked below is expected when it turns up.
  expectProblem(/422/);
  await sandbox.do('fail', { path: '/api/v1/my_offers', status: '422' });
  await press('Create offer');

  await press('Close');
  // The refusal leaves the form filled: the terms are still here, and one step back the price is
  // too, grouped as 25,400.5.
  await expect(phone.getByLabel('Terms')).toHaveValue('Only from your own account.');
  await press('Previous');
  await expect(phone.getByLabel('Price per coin')).toHaveValue('25,400.5');
  await press('Next');
  await press('Preview');
  await phone.getByRole('button', { name: 'Create offer' }).dblclick();
  await expect(phone.getByText('Your offer is live.')).toBeVisible();

  const { offers } = await (await phone.request.get('/api/v1/offers?scope=my')).json();
  const published = offers.filter((one: { total_amount: string }) => one.total_amount === '24.05');
  // An array in toMatchObject must match in length as well, so a second offer created by the
  // double click would fail here.
  expect(published).toMatchObject([{ fixed_coin_price: '25400.5', max_amount: '24.05' }]);
  await sandbox.signIn(website, 'minhanh', `/usdt/vn/offers/${published[0].id}-${published[0].canonical_name}`);
  await expect(website.getByText('Only from your own account.')).toBeVisible();
});

test('on the website the way back leads through the steps of an offer; once saved, its page begins at its top', async ({
  sandbox,
  website,
}) => {
  await sandbox.signIn(website, 'linh');
  // An offer this user already has is the one to be edited.
  const { offers } = await (await website.request.get('/api/v1/offers?scope=my')).json();
  const own = offers.find((one: { coin_currency: string }) => one.coin_currency === 'usdt');
  // A window only 500 pixels high leaves the form more to scroll, which gives the check for
  // position 0 at the end its meaning.
  await website.setViewportSize({ width: 1280, height: 500 });
  await website.goto(`/btc/vn/offers/${own.id}/edit`);
  const press = (name: string) => website.getByRole('button', { name, exact: true }).click();
  await press('Next');
  await press('Next');
  await website.getByLabel('Terms').fill('Only from your own account.');
  // Going back in the browser has to lead to the previous step and not out of the form, and the
  // terms must still be there on the way forward.
  await website.goBack();
  await expect(website.getByLabel('Quantity')).toBeVisible();
  await press('Next');
  await expect(website.getByLabel('Terms')).toHaveValue('Only from your own account.');
  await press('Preview');
  await press('Update');
  await expect(website.getByText('Your offer is saved.')).toBeVisible();
  expect(await website.evaluate(() => window.scrollY)).toBe(0);
});
