/*
 * Checks that the website and the phone app come up, and that the website recovers when its first
 * scripts fail to load.
 */
import { expect, test } from './fixtures';

test('the website opens', async ({ website }) => {
  await website.goto('/');
  await expect(website.getByRole('link', { name: 'Vantorix', exact: true })).toBeVisible();
});

test('the phone app opens', async ({ phone }) => {
  await phone.goto('/phone');
  await expect(phone.getByRole('tab', { name: 'Market' })).toBeVisible();
});

test('a first file that gets lost on the way is asked for until it is there', async ({ website, expectProblem }) => {
  expectProblem(/ERR_FAILED|__d is not|__r is not/);
  let losses = 0;
  // Losses are counted over both script names together: the first two requests are aborted, the
  // third and later ones go through.
  await website.route(/\/(runtime|start)-\w+\.js$/, route => {
    losses += 1;
    return losses > 2 ? route.continue() : route.abort();
  });
  // Returns as soon as the navigation is committed, so the message can be seen while scripts are
  // still missing.
  await website.goto('/', { waitUntil: 'commit' });
  await expect(website.getByText("We can't reach our servers")).toBeVisible();
  await expect(website.getByRole('link', { name: 'Vantorix', exact: true })).toBeVisible();
});
