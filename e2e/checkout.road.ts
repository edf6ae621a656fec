/*
 * Leads somebody without an account from a shop's checkout through the mailed login link and the
 * sign-up form to the payment they came for.
 */
import { expect, test } from './fixtures';

test("a stranger comes from a shop's checkout, opens an account and is back at the payment, which was made once", async ({
  sandbox,
  website: page,
}) => {
  await page.goto('/sandbox/shops/tea-house');
  await page.getByRole('link', { name: 'Check out: Pot of green tea' }).click();
  await page.getByRole('textbox', { name: 'Email' }).fill('mai@example.com');
  await page.getByRole('button', { name: 'Email me a login link' }).click();
  await expect(page.getByText("We've sent a login link to mai@example.com")).toBeVisible();

  const { letters } = await (await fetch(`${sandbox.url}/sandbox/api/outbox`)).json();
  // Only the path of the mailed link is used, so the page stays on the server under test.
  await page.goto(new URL(letters[0].link).pathname);
  await page.getByLabel('Username').fill('mai_new');
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'Create account' }).click();
  await page.getByText('Later', { exact: true }).click();
  await expect(page.getByText('Pot of green tea')).toBeVisible();
  const payment = page.url();

  await page.goto('/home/vn/payments-and-invoices');
  // A click fails where two buttons match, so a payment that was made twice would be noticed here.
  await page.getByRole('button', { name: 'Pay', exact: true }).click(); // there is one
  await expect(page).toHaveURL(payment);
});
