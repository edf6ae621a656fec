/*
 * Leads two users through identity checks whose pages sit in an iframe. In the first test the
 * check interrupts the opening of a trade, and the same flow must go on to the trade afterwards.
 * In the second it fails until another way is offered.
 */
import { expect, test } from './fixtures';

test('in the middle of opening a first trade Passbase sees the documents, and the trade opens', async ({
  sandbox,
  website,
}) => {
  await sandbox.do('stop-market');
  await sandbox.signIn(website, 'sizwe', '/btc/za');
  // Without exact, a name matches any button that contains it, in upper or lower case.
  const press = (name: string) => website.getByRole('button', { name, exact: true }).click();
  await website.getByTestId('best-offers-list-item').first().getByRole('button', { name: 'Buy' }).click();
  await website.getByTestId('open-trade').click();

  await website.getByTestId('agree-to-provider').click();
  await press('Next');
  await press('Verify now');
  await expect(website.locator('html')).not.toHaveAttribute('data-rests'); // at first a dialog takes no press
  await website.frameLocator('iframe').getByRole('button', { name: 'It is me' }).click();
  await expect(website.getByText("We're checking your documents")).toBeVisible();
  await sandbox.do('advance', { minutes: '1' });
  // The seller takes several services.
  await website.getByRole('combobox', { name: 'Payment method' }).click();
  await website.getByText('PayShap', { exact: true }).click();
  await press('Continue');
  await press('Open the trade');
  await expect(website).toHaveURL(/\/trades?\//);
});

test('whoever gets nowhere at Sumsub shows their documents in another way', async ({ sandbox, phone }) => {
  await sandbox.signIn(phone, 'bola', `/phone?link=${encodeURIComponent('/home/ng/kyc/ekyc')}`);
  // Each round starts at Next, so the first two failures must lead back to that button. After the
  // third, the other way has to be on offer.
  for (let failures = 0; failures < 3; failures++) {
    await phone.getByRole('button', { name: 'Next' }).click();
    await phone.getByRole('button', { name: 'Verify now' }).click();
    await phone.frameLocator('iframe').getByRole('button', { name: 'It fails' }).click();
  }
  await phone.getByRole('button', { name: 'Verify in another way' }).click();
  await expect(phone.getByText('Your ID on a handwritten note')).toBeVisible();
});
