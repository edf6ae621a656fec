/*
 * Plays a mission from both sides at once: linh offers it and judges the work on the website,
 * arjun applies and works in the phone face. The two pages stay open side by side, and each waits
 * for what the other has just done, so the steps cannot be reordered. The second test posts an
 * offer with an overlong title and measures the pages at phone width.
 */
import type { Locator } from '@playwright/test';
import { exampleFile } from '../sandbox/exampleFiles';
import { expect, postWithCode, test } from './fixtures';

test('a mission goes from its offer to paid work, with a refused proof on the way', async ({
  sandbox,
  website: linh,
  phone: arjun,
}) => {
  await sandbox.signIn(linh, 'linh', '/sandbox');
  // An application is required, which is why arjun has to be chosen by linh before the mission can
  // be started.
  const offer = {
    title: 'Film your market',
    price: '2.5',
    requirements: 'One minute, **upright**',
    total_slots: 1,
    work_submission_in_hour: 24,
    application_required: true,
    expired_at: '2027-03-10T00:00:00Z',
    category: 'video',
  };
  // Posted through linh's page, so linh has to be signed in by now. The id from the answer gives
  // the address that both people open.
  const { id } = await (await postWithCode(linh, '/api/v1/my_mission_offers', offer)).json();
  const address = `/home/vn/mission-offers/${id}`;

  await sandbox.signIn(arjun, 'arjun', `/phone?link=${encodeURIComponent(address)}`);
  const upload = async (button: Locator) => {
    // The wait starts before the click and is not awaited yet: started later it could miss the
    // chooser, and awaited here it would hold up the click that opens it.
    const chooser = arjun.waitForEvent('filechooser');
    await button.click();
    await (await chooser).setFiles(exampleFile('proof.png'));
  };
  await upload(arjun.getByTestId('upload-application'));
  await expect(arjun.getByText('Your application is being read.')).toBeVisible();

  await linh.goto(address);
  // A locator searches anew at each use, so this one also finds arjun later among the approved
  // applicants.
  const applicant = linh.getByTestId('applicant-arjun');
  await applicant.getByRole('button', { name: 'Choose' }).click();
  await linh.getByTestId('dialog-confirm').click();

  await arjun.getByRole('button', { name: 'Start this mission' }).click();
  // Two buttons carry the same words. The first press leads to start-mission, and the one inside
  // it confirms.
  await arjun.getByTestId('start-mission').getByRole('button', { name: 'Start this mission' }).click();
  const work = arjun.getByTestId('mission');
  await work.getByRole('textbox', { name: 'Write a message' }).fill('Here is the link to my film');
  await arjun.keyboard.press('Enter');
  await work.getByRole('button', { name: 'Request review' }).click();

  await linh.getByTestId('applicants-approved').click();
  await applicant.getByRole('button', { name: 'View' }).click();
  await expect(linh.getByText('Here is the link to my film')).toBeVisible();
  await linh.getByRole('button', { name: 'Ask for changes' }).click();
  await linh.getByPlaceholder('What should be changed?').fill('A picture of the screen, please');
  await linh.getByTestId('dialog-confirm').click();
  // Has to reach arjun's open page without a reload.
  await expect(work.getByText('A picture of the screen, please')).toBeVisible();

  await expect(work.getByTestId('mission-status').first()).toHaveText('Changes asked for');
  await work.getByRole('button', { name: 'Add a picture' }).click();
  await upload(work.getByRole('button', { name: 'Choose a picture' }));
  // Names match by part unless exact is set, so a longer label containing "Send" would be found
  // too.
  await work.getByRole('button', { name: 'Send', exact: true }).click();
  // Waiting for the picture on linh's side makes sure that it has arrived before the second review
  // is requested.
  await expect(linh.getByRole('button', { name: 'See the whole picture' })).toBeVisible();
  await work.getByRole('button', { name: 'Request review' }).click();
  await linh.getByRole('button', { name: 'Accept and pay' }).click();
  await linh.getByTestId('dialog-confirm').click();
  await expect(work.getByText('Your work was accepted. The money went to your wallet.')).toBeVisible();
});

test('one long word leaves neither the page nor the price of a mission out of sight', async ({
  sandbox,
  website: linh,
}) => {
  await linh.setViewportSize({ width: 390, height: 844 });
  await sandbox.signIn(linh, 'linh', '/sandbox');
  const offer = {
    title: `Read ${'W'.repeat(90)}`,
    price: '2.5',
    requirements: 'Aloud',
    total_slots: 1,
    work_submission_in_hour: 24,
    expired_at: '2027-03-10T00:00:00Z',
    category: 'video',
  };
  const { id } = await (await postWithCode(linh, '/api/v1/my_mission_offers', offer)).json();
  for (const path of [`mission-offers/${id}`, 'dashboard/requester/mission-offers']) {
    await linh.goto(`/home/vn/${path}`);
    await expect(linh.getByText(offer.title)).toBeVisible();
    // A ratio of 1 asks for the whole price to be in view, not just an edge of it.
    await expect(linh.getByTestId('mission-price').first()).toBeInViewport({ ratio: 1 });
    // A scroll width above the 390 of the window would mean that the page can be pushed sideways.
    expect(await linh.evaluate(() => document.documentElement.scrollWidth)).toBe(390);
  }
});
