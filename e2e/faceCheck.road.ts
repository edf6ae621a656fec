/*
 * Takes somebody through proving who they are, with the face check as the last step. In the first
 * test a computer without a camera hands that check over to a phone, and both screens must learn
 * the result. In the second, failing three times leads to documents instead. `press` and
 * `addPhoto` work on the page, while `inService` presses buttons inside the frame that is embedded
 * in it. Results of checks come after `advance` has moved the sandbox on.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

// Browsers say that they have a camera, but for a window that looks for one.
test.use({ env: 'test' });

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/**
 * A frame locator is no Page, but `press` needs nothing except `getByRole`, which both have.
 */
const inService = (page: Page, name: string) => press(page.frameLocator('iframe') as unknown as Page, name);

async function addPhoto(page: Page) {
  // Not awaited yet: the wait must be running before the press that opens the chooser.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Choose a photo');
  await (await chooser).setFiles('docs/website.webp');
  await expect(page.getByText('Uploaded', { exact: true })).toBeVisible();
}

test('without a camera, somebody shows their face on their phone and is verified on the computer', async ({
  sandbox,
  open,
}) => {
  const computer = await open('website');
  // Init scripts run at each load before the page's own, so this has to stand before the first
  // visit.
  await computer.addInitScript(() => Object.assign(window, { testingNoVideoInputDevice: true }));
  await sandbox.signIn(computer, 'diya', '/home/in/kyc/liveness');
  await press(computer, 'Verify now');
  await addPhoto(computer);
  await press(computer, 'Send for checking');
  await expect(computer.getByText('Step 2: Kind of ID')).toBeVisible();
  await computer.getByText('Passport', { exact: true }).click();
  await press(computer, 'Next');
  await addPhoto(computer);
  await computer.goBack();
  await expect(computer.getByText('Step 2: Kind of ID')).toBeVisible();
  // Next is pressed twice without choosing or uploading again: going back must have kept both the
  // kind of ID and its photo.
  await press(computer, 'Next');
  await press(computer, 'Next');
  await computer.getByLabel('Last name').fill('Sharma');
  await computer.getByLabel('First name').fill('Diya');
  await computer.getByLabel('Date of birth').pressSequentially('04121995'); // digit by digit, the year 1 first
  await computer.getByLabel('ID number').fill('M1234567');
  // Starts listening before the press, or a quick answer would be missed. Its address is what the
  // phone opens.
  const answer = computer.waitForResponse(/pre_build/);
  await press(computer, 'Send for checking');
  await expect(computer.getByText("We can't use a camera here.")).toBeVisible();
  const { url } = await (await answer).json();

  const phone = await open('phone');
  // The test does not sign in on the phone; it just opens the address that the computer was given.
  await phone.goto(url);
  await press(phone, 'Start the face check');
  await inService(phone, 'It is me');
  await expect(phone.getByText("We're checking your video.")).toBeVisible();
  await sandbox.do('advance', { minutes: '1' });
  // Nobody touched the computer meanwhile, so it has to notice the phone's result by itself.
  await expect(computer.getByText('Your documents are accepted')).toBeVisible();
  await expect(phone.getByText("That's all on this device")).toBeVisible();
});

test('after three failures, somebody proves who they are by documents instead', async ({ sandbox, phone }) => {
  await sandbox.signIn(phone, 'diya', `/phone?link=${encodeURIComponent('/home/in/kyc/liveness')}`);
  await press(phone, 'Verify now');
  await addPhoto(phone);
  await press(phone, 'Send for checking');
  await phone.getByText('Passport', { exact: true }).click();
  await press(phone, 'Next');
  await press(phone, 'Show your ID to the camera');
  await inService(phone, 'It is me');
  await expect(phone.getByText("We're checking your ID.")).toBeVisible();
  // Lets the check of the ID finish; the face check is started after it.
  await sandbox.do('advance', { minutes: '1' });

  await press(phone, 'Start the face check');
  // One after the other, each waiting for the button to be there again. After the third failure
  // the page asks what went wrong.
  for (let times = 0; times < 3; times++) await inService(phone, 'It fails');
  await phone.getByPlaceholder('What went wrong?').fill('It is too dark here.');
  await press(phone, 'Verify in another way');
  await expect(phone.getByText('Your ID on a handwritten note')).toBeVisible();
});
