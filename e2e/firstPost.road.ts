/*
 * Opens a forum post under an outdated address and follows it from the server's HTML to the app's
 * own drawing. The scripts wait at a gate until the written post has been checked and a watcher
 * has been started. The watcher then looks for a moment with neither version on the page.
 */
import { expect, test } from './fixtures';

const address = '/forum/vn-en/8001-an-old-name?utm_source=friend';
const title = 'Do you keep a little USDT ready, or buy it when you need it?';

test('a post can be read without any code, and stays in sight until the app has drawn it', async ({ website }) => {
  let letIn = () => {};
  const gate = new Promise<void>(resolve => {
    letIn = resolve;
  });
  await website.route(/\/js\/web\//, async code => {
    await gate;
    await code.continue();
  });
  await website.goto(address, { waitUntil: 'commit' });
  const written = website.locator('#article');
  await expect(written.getByRole('heading', { name: title })).toBeVisible();
  await expect(website).toHaveTitle(title);

  // Looks at each picture that the browser draws.
  await website.evaluate(() => {
    // The mark is set and never taken back, so even one blank frame is still known at the end.
    const look = () => {
      const isThere = document.querySelector('#article, #root [aria-level="1"]');
      if (!isThere) document.documentElement.dataset.blank = 'yes';
      requestAnimationFrame(look);
    };
    look();
  });
  letIn();
  await expect(written).toHaveCount(0, { timeout: 20_000 });
  await expect(website.getByRole('heading', { level: 1, name: title })).toBeVisible();
  // The old name is replaced by the post's own and `vn-en` by `vn`, while the query is kept.
  await expect(website).toHaveURL(/\/forum\/vn\/8001-do-you-keep-[\w-]+\?utm_source=friend$/);
  // The app must take over the tag that the server wrote instead of adding another.
  await expect(website.locator('meta[property="og:title"]')).toHaveCount(1);
  await expect(website.locator('html')).not.toHaveAttribute('data-blank', 'yes');
});
