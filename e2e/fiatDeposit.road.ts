/*
 * Pays 1,000,000 VND into a wallet, and checks what a phone shows when the connection is lost at
 * the moment of reporting a payment. The first test goes through the deposit on both faces, with
 * `advance` bringing each next stage. The second cuts the network between two presses and then
 * measures the page's width.
 */
import { expect, test } from './fixtures';

const DEPOSIT = '/home/vn-en/fiat-deposit-creation/vnd/1000000';
/**
 * The phone app gets the same path as a parameter, encoded so that its slashes stay part of the
 * value.
 */
const faces = { website: DEPOSIT, phone: `/phone?link=${encodeURIComponent(DEPOSIT)}` };

for (const [face, address] of Object.entries(faces))
  test(`${face}: money is sent to the account that the page names, proven, and in the wallet to the last digit`, async ({
    sandbox,
    open,
  }) => {
    const page = await open(face as keyof typeof faces);
    await sandbox.signIn(page, 'linh', address);
    // Comes before the deposit is made, so that the short 'Preparing' stage can be seen before
    // `advance` ends it.
    await sandbox.do('hold-time');
    await page.getByTestId('btn-send-money-to-BIDV').click();
    await expect(page.getByRole('heading', { name: 'Preparing your VND deposit' })).toBeVisible();
    await sandbox.do('advance', { minutes: '0.1' });
    await expect(page.getByRole('heading', { name: 'Send your VND now' })).toBeVisible();
    // BIDV was chosen, but the page has to say that no account there can take this payment.
    await expect(page.getByText(/^No account at BIDV can take this payment/)).toBeVisible();
    await expect(page.getByTestId('banking-memo')).toHaveText(/^VX\d{6}$/);

    await page.getByRole('button', { name: 'I have paid' }).click();
    await page.getByTestId('pay-via-mobile_banking').click();
    // Typed with spaces, as people copy it; further down the number must appear without them.
    await page.getByTestId('bank_account_number').fill('0071 0012 34567');
    await page.getByTestId('bank_account_name').fill('TRAN THUY LINH');
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(page.getByText('0071001234567 - TRAN THUY LINH')).toBeVisible();

    await sandbox.do('advance', { minutes: '0.5' });
    await expect(page.getByRole('heading', { name: 'Your VND has arrived' })).toBeVisible();
    await page.getByRole('button', { name: 'See your balance' }).click();
    await expect(page.getByText('13,400,000', { exact: true })).toBeVisible(); // 12,400,000 before
  });

test('a button that says why nothing was sent stays within a phone, beside another one', async ({
  sandbox,
  open,
  expectProblem,
}) => {
  // Announced beforehand, since going offline brings these messages about on purpose.
  expectProblem(/ERR_INTERNET_DISCONNECTED|can't reach our servers/);
  const page = await open('phone');
  await sandbox.signIn(page, 'linh', DEPOSIT);
  await page.getByTestId('btn-send-money-to-BIDV').click();
  const paid = page.getByRole('button', { name: 'I have paid' });
  // The page must have come this far while still online, or there would be no button to press.
  await expect(paid).toBeVisible();
  await page.context().setOffline(true);
  await paid.click();
  await expect(paid).toContainText("this didn't reach us");
  // The long message must not push the page wider than the phone's 390 pixels, which would make it
  // scroll sideways.
  expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(390);
});
