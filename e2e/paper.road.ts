/*
 * Follows a user from a wallet's link through the upload of a photo to accepted documents, with
 * one failed request on the way. The sandbox is prepared before signing in, and its time is held
 * before the photo is sent.
 */
import { expect, test } from './fixtures';

test('somebody sent by a wallet app shows their ID on a paper, and the wallet hears of it, though its name got lost', async ({
  sandbox,
  website,
  expectProblem,
}) => {
  expectProblem(/500/);
  await sandbox.do('share-kyc');
  // Only the first request fails, so "Try again" gets through. The address from the link must then
  // still be shown.
  await sandbox.do('fail', { path: '/api/v1/share_kyc_results/wallet_address', status: '500', times: '1' });
  await sandbox.do('user-level', { username: 'nam', level: '1.5' });
  await sandbox.signIn(website, 'nam', '/home/vn/kyc/advanced-documents?fromQuelmarWallet=0xabc42');
  await expect(website.getByText(/^Vantorix nam@example.com .* [A-Z]{6}$/)).toBeVisible();

  // Waiting starts before the press, or the event could be over before anybody listens.
  const picker = website.waitForEvent('filechooser');
  await website.getByRole('button', { name: 'Choose a photo' }).click();
  await (await picker).setFiles('sandbox/verification/pictures/id_over_paper_blank.png');
  await expect(website.getByText('Uploaded')).toBeVisible();
  // With time held, the checking can't end before the test has seen it; one minute more then
  // brings the result.
  await sandbox.do('hold-time');
  await website.getByRole('button', { name: 'Send for checking' }).click();

  await website.getByRole('button', { name: 'Try again' }).click();
  await expect(website.getByTestId('share-kyc-wallet')).toHaveText('0xabc42');
  await website.getByRole('button', { name: 'Agree and share' }).click();
  await expect(website.getByText("We're checking your documents")).toBeVisible();
  await sandbox.do('advance', { minutes: '1' });
  await expect(website.getByText('Your documents are accepted')).toBeVisible();
});
