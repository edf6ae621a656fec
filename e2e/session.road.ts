/*
 * Tests what becomes of a login and of the page when servers are slow, failing, blocked or out of
 * reach. The sandbox brings the trouble about, and the page is then reloaded or watched. An ended
 * session must lead to the login, while mere trouble must leave the user signed in. Other tests
 * look at what the browser keeps and at news that comes while the page is open. Problems a test
 * causes on purpose are announced before they happen.
 */
import { expect, type SandboxControl, test } from './fixtures';

test.use({ hasSite: true });

const blockBoth = async (sandbox: SandboxControl) => {
  await sandbox.do('domain-away', { domain: '1' });
  await sandbox.do('domain-away', { domain: '2' });
};

test('after a restart the user is there before any server answers', async ({ sandbox, website }) => {
  await sandbox.signIn(website, 'linh');
  await expect(website.getByRole('banner')).toContainText('linh');
  // With this answer held back for a minute, the name in the banner has to come from what the
  // browser kept.
  await sandbox.do('delay', { path: '/api/v1/users/me', ms: '60000' });
  await website.reload();
  await expect(website.getByRole('banner')).toContainText('linh');
});

test('an ended session leads from a private page to the login and leaves nothing of the user behind', async ({
  sandbox,
  website,
  expectProblem,
}) => {
  await sandbox.signIn(website, 'linh', '/home/vn/notifications');
  await expect(website.getByText('Welcome to Vantorix.')).toBeVisible();

  expectProblem(/401|log in first/i);
  await sandbox.do('end-session', { username: 'linh' });
  await website.reload();
  await expect(website).toHaveURL(/\/login$/);
  await expect(website.getByText("You've been logged out.")).toBeVisible();
  await expect(website.getByRole('banner')).not.toContainText('linh');
  // Keys and values are joined into one text, so the name is found in either: a key a with value 1
  // gives a,1. Entries under phone: are left out. Polling gives the clearing time to finish.
  await expect
    .poll(() =>
      website.evaluate(() =>
        Object.entries(localStorage)
          .filter(([key]) => !key.startsWith('phone:'))
          .join(),
      ),
    )
    .not.toContain('linh');
});

test('a link to a trade asks whoever has lost their session to log in', async ({ sandbox, website, expectProblem }) => {
  await sandbox.signIn(website, 'linh');
  await expect(website.getByRole('banner')).toContainText('linh');
  expectProblem(/401|log in first/i);
  await sandbox.do('end-session', { username: 'linh' });
  await website.goto('/btc/vn/trades/T1');
  await expect(website).toHaveURL(/\/login$/);
});

test('a logout needs no line; the server hears of it when there is one', async ({
  sandbox,
  website,
  expectProblem,
}) => {
  await sandbox.signIn(website, 'linh', '/btc/vn');
  const account = website.getByRole('banner').getByRole('button', { name: /linh/ });
  await account.click();
  expectProblem(/ERR_|Failed to|fetch|reach|Loading/i);
  // This cuts off the whole browser context, so the logout can't reach the server and the page has
  // to sign the user out by itself.
  await website.context().setOffline(true);
  await website.getByText('Log out').click();
  await expect(account).toBeHidden();
  await website.context().setOffline(false);
  const cookies = async () => (await website.context().cookies()).map(({ name }) => name);
  // The cookie can outlast the logout in the page. Its going shows that the server was told once
  // the line was back.
  await expect.poll(cookies, { timeout: 20_000 }).not.toContain('session');
});

test('trouble on the server signs nobody out', async ({ sandbox, website, expectProblem }) => {
  expectProblem(/500|can't respond right now/);
  await sandbox.signIn(website, 'linh');
  // A 401 means the session has ended, but a 500 says nothing about it, so the name must stay.
  await sandbox.do('fail', { path: '/api/v1/', status: '500', times: '20' });
  await website.reload();
  await expect(website.getByRole('banner')).toContainText('linh');
});

test('when one domain is blocked, the website goes on with the other', async ({ sandbox, website, expectProblem }) => {
  expectProblem(/ERR_/);
  await sandbox.do('domain-away', { domain: '1' });
  await website.goto('/');
  await expect(website.getByRole('link', { name: 'Vantorix', exact: true })).toBeVisible();
  expect(await website.evaluate(() => localStorage.getItem('active_domain'))).not.toBe(sandbox.url);
});

test('when no server answers, the page says so, and opens as soon as one does', async ({
  sandbox,
  website,
  expectProblem,
}) => {
  expectProblem(/ERR_/);
  await blockBoth(sandbox);
  await website.goto('/');
  await expect(website.getByText('Network request failed!')).toBeVisible({ timeout: 15_000 });
  // Nothing reloads the page after this, so it has to go on trying by itself.
  await sandbox.do('heal');
  await expect(website.getByRole('link', { name: 'Vantorix', exact: true })).toBeVisible();
});

test('what changed just before the page was closed is there at the next visit', async ({ sandbox, website }) => {
  await sandbox.signIn(website, 'linh', '/home/vn/notifications');
  await website.getByText('Welcome to Vantorix.').waitFor();
  const kept = () => website.evaluate(() => localStorage.getItem('persist:user:currentUser'));
  await website.reload();
  // This check does not retry, so the value must be in storage as soon as the reload is done.
  expect(await kept()).toContain('"doc_status":"verified"');
});

test('what the exchange has to say is counted and shown at once', async ({ sandbox, website }) => {
  await sandbox.signIn(website, 'linh', '/home/vn/notifications');
  await website.getByText('Welcome to Vantorix.').waitFor();
  // The news leads to the page that is open, so the page itself says it.
  const news = { username: 'linh', message: 'Your coin has arrived.', path: '/home/vn/notifications' };
  // The news is sent again on each try until the page shows it within half a second, since one
  // sent before the page listens could be missed. Several copies may then be there, hence first(),
  // and below any digit will do for the count.
  await expect(async () => {
    await sandbox.do('notify', news);
    await expect(website.getByText(news.message).first()).toBeVisible({ timeout: 500 });
  }).toPass();
  await expect(website.getByRole('banner')).toContainText(/\d/);

  // Passing through empty first makes verified a change, whatever the status was before.
  for (const status of ['empty', 'verified']) await sandbox.do('phone-status', { username: 'linh', status });
  await expect(website.getByText('Your phone number is verified.')).toBeVisible();
});

test('a browser that keeps nothing opens the exchange too', async ({ website }) => {
  // Merely touching either storage throws here, before any method is called, so the page must
  // guard the access itself and not just getItem.
  await website.addInitScript(() => {
    for (const name of ['localStorage', 'sessionStorage'])
      Object.defineProperty(window, name, {
        get() {
          throw new DOMException('Access is denied for this document.', 'SecurityError');
        },
      });
  });
  await website.goto('/');
  await expect(website.getByRole('link', { name: 'Vantorix', exact: true })).toBeVisible();
});
