/*
 * Runs a till and a customer side by side. The till shows a link for one order, the customer opens
 * it in the phone app and pays, and the till's status goes from waiting to paying to paid. At the
 * end the customer returns to the shop's page, which shows the same status.
 */
import { expect, expectPaid, test } from './fixtures';

test('a customer pays what a till asks for and is taken back; the till sees it arrive', async ({ sandbox, open }) => {
  const till = await open('website');
  await till.goto('/sandbox/shops/tea-house');
  await till.getByRole('button', { name: 'Pot of green tea' }).click();
  const [standing, link] = [till.getByRole('status'), till.getByRole('link', { name: 'Pay on this device' })];
  await expect(standing).toHaveText('Waiting for the customer');

  const customer = await open('phone');
  // The address is encoded whole, since it travels as a query value inside another address.
  const page = encodeURIComponent(String(await link.getAttribute('href')));
  await sandbox.signIn(customer, 'linh', `/phone?link=${page}`);
  await customer.getByTestId('go-to-payment').click();
  await expect(standing).toHaveText('linh is paying');
  // The amount is left open: any figure in USDT fits.
  await customer.getByRole('button', { name: /^Pay [\d.]+ USDT$/ }).click();
  await customer.getByRole('button', { name: 'Yes' }).click();

  await expectPaid(customer, () => expect(standing).toHaveText('Paid', { timeout: 500 }));

  // The first payment wins something: nobody is taken away from that.
  await customer.getByTestId('lucky-trade-popup').getByRole('button', { name: 'Close' }).last().click();
  await customer.getByRole('button', { name: 'Go to Tea house' }).click();
  await expect(customer.getByText('Welcome back to Tea house')).toBeVisible();
  await expect(customer.getByRole('status')).toHaveText('Paid');
});
