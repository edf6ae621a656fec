/*
 * Takes a merchant from registration to a first paid order, with the merchant in a phone page and
 * the customer in a website page of the same sandbox. Each stage needs the one before: the
 * registration has to get through before the shop opens, the new product yields the order link,
 * and the customer follows that link. The merchant's payment list is opened while the charge is
 * unpaid, so the test sees it go from Pending to Done.
 */
import { exampleFile } from '../sandbox/exampleFiles';
import { expect, expectPaid, test } from './fixtures';

test('somebody registers, puts a product on sale, and sees a customer pay for it', async ({ sandbox, open }) => {
  const shop = await open('phone');
  const form = '/home/vn/vantorix_pay/merchant_registration_requests/create';
  await sandbox.signIn(shop, 'linh', `/phone?link=${encodeURIComponent(form)}`);
  await shop.getByLabel('Website').fill('coffee.example');
  await shop.getByLabel('Phone number').fill('912345678');
  await shop.getByRole('combobox').click();
  await shop.getByText('Vietnam', { exact: true }).last().click();
  // The wait begins before the click, because a listener added afterwards could miss the event.
  const picker = shop.waitForEvent('filechooser');
  await shop.getByRole('button', { name: 'Choose a file' }).click();
  await (await picker).setFiles(exampleFile('certificate.pdf'));
  await expect(shop.getByRole('link', { name: 'certificate.pdf' })).toBeVisible();
  await shop.getByRole('button', { name: 'Send registration' }).click();
  await expect(shop.getByText(/^We're checking your business/)).toBeVisible();

  // Two clocks move: the sandbox's by a minute, then the page's own by ten seconds, so that its
  // timers fire without a real wait.
  await sandbox.do('advance', { minutes: '1' });
  await shop.clock.runFor(10_000);
  await shop.getByRole('button', { name: 'Open your shop' }).click();
  await shop.getByText('Products', { exact: true }).click();
  await shop.getByRole('button', { name: 'New product' }).click();
  await shop.getByLabel('Name').fill('Weasel coffee');
  await shop.getByLabel('Price').fill('12.5');
  await shop.getByRole('button', { name: 'Add product' }).click();
  const link = await shop.getByText(/\/merchant\/order\//).innerText();

  const customer = await open('website');
  // Only the path of the link is used, so the customer stays on the host under test.
  await sandbox.signIn(customer, 'arjun', new URL(link).pathname);
  await customer.getByRole('button', { name: 'Continue' }).click();

  await shop.goto(`/phone?link=${encodeURIComponent('/home/vn/merchant/dashboard/payment')}`);
  const payment = shop.getByTestId(/^charge-[A-Z0-9]+$/);
  await expect(payment).toContainText('Pending');
  // The optional zero accepts both 12.5 and 12.50.
  await customer.getByRole('button', { name: /^Pay 12\.50? USDT/ }).click();
  await customer.getByRole('button', { name: 'Yes' }).click();
  await expectPaid(customer, () => expect(payment).toContainText('Done', { timeout: 500 }));
});
