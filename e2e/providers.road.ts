import { expect, test } from './fixtures';

test('Passbase sees the documents of somebody new, who may then trade with everyone', async ({ sandbox, website }) => {
  await sandbox.signIn(website, 'sizwe', '/home/za/kyc/ekyc');
  await website.getByRole('checkbox').click();
  await website.getByRole('button', { name: 'Next' }).click();
  await website.getByRole('button', { name: 'Verify now' }).click();
  await website.frameLocator('iframe').getByRole('button', { name: 'It is me' }).click();
  await expect(website.getByText("We're checking your documents")).toBeVisible();
  await expect(website.getByText('Your documents are accepted')).toBeVisible({ timeout: 20_000 });
});

test('whoever gets nowhere at Sumsub shows their documents in another way', async ({ sandbox, phone }) => {
  await sandbox.signIn(phone, 'bola', `/phone?link=${encodeURIComponent('/home/ng/kyc/ekyc')}`);
  for (let failures = 0; failures < 3; failures++) {
    await phone.getByRole('button', { name: 'Next' }).click();
    await phone.getByRole('button', { name: 'Verify now' }).click();
    await phone.frameLocator('iframe').getByRole('button', { name: 'It fails' }).click();
  }
  await phone.getByRole('button', { name: 'Verify in another way' }).click();
  await expect(phone.getByText('Your ID on a handwritten note')).toBeVisible();
});
