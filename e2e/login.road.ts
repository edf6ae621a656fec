/*
 * Walks through logging in and out: by mailed link, by a played Google page, and across tabs,
 * browsers and both faces. No mailbox is needed, because askForLink fills in the form, waits for
 * the confirmation and then takes the link from the sandbox's outbox as a bare path, which can be
 * opened directly or handed to the phone face. The first three tests run once for each face. Pages
 * of one browser context share cookies and storage, while a newly opened window starts signed out,
 * and many steps rest on that difference.
 */
import type { Page } from '@playwright/test';
import { expect, openWindow, type SandboxControl, test } from './fixtures';

/** A page for users only. */
const notifications = '/home/vn-en/notifications';

/** On the phone a link opens the app; in a browser it is handed to it. */
const open = (page: Page, face: string, path: string) =>
  page.goto(face === 'phone' ? `/phone?link=${encodeURIComponent(path)}` : path);

/** The path of the link in the mail that was sent last. */
async function mailedLink({ url }: SandboxControl, email: string) {
  // The outbox is shared by all addresses and its first letter is taken. Comparing the recipient
  // first stops a test from going on with somebody else's link.
  const { letters } = await (await fetch(`${url}/sandbox/api/outbox`)).json();
  expect(letters[0].to).toBe(email);
  // Keeps the path alone; a query or a fragment in the mailed link would be dropped here.
  return new URL(letters[0].link).pathname;
}

/** Asks for a link, and gives the path that it opens. */
async function askForLink(page: Page, sandbox: SandboxControl, email: string) {
  await page.getByRole('textbox', { name: 'Email' }).fill(email);
  await page.getByRole('button', { name: 'Email me a login link' }).click();
  // This wait must come before the outbox is read. Without it the request could still be under
  // way, and the first letter would be an older one.
  await expect(page.getByText(`We've sent a login link to ${email}`)).toBeVisible();
  return mailedLink(sandbox, email);
}

for (const face of ['website', 'phone'] as const) {
  test(`${face}: a newcomer asks for a link, chooses a free name and is in`, async ({
    sandbox,
    open: openFace,
    expectProblem,
  }) => {
    expectProblem(/422|username is taken/);
    const page = await openFace(face);
    await open(page, face, notifications);
    await expect(page.getByText('Log in to open this page.')).toBeVisible();
    await open(page, face, await askForLink(page, sandbox, 'mai@example.com'));

    const create = page.getByRole('button', { name: 'Create account' });
    // Pressed while the form is still empty: one press has to bring up both complaints, not one
    // after the other.
    await create.click();
    await expect(page.getByText('Enter a username.')).toBeVisible();
    await expect(page.getByText('Agree to the terms to create your account.')).toBeVisible();

    await page.getByRole('textbox', { name: 'Username' }).fill('linh');
    await page.getByRole('checkbox').click();
    await create.click();
    await expect(page.getByText('This username is taken.')).toBeVisible();
    // A refused name must not clear the rest of the form. The next attempt fills in the name alone
    // and relies on this tick.
    await expect(page.getByRole('checkbox')).toBeChecked();

    await page.getByRole('textbox', { name: 'Username' }).fill('mai_92');
    await create.click();
    await expect(page.getByRole('heading', { name: 'Your account is ready' })).toBeVisible();
    await page.getByRole('button', { name: 'Later' }).click();
    // The page asked for before the login comes back at the end, although the mailed link was
    // opened by a new page load in between.
    await expect(page.getByRole('heading', { name: 'Notifications' })).toBeVisible();
  });

  test(`${face}: a private page asks for the login and opens after it; the link works once`, async ({
    sandbox,
    open: openFace,
    expectProblem,
  }) => {
    const page = await openFace(face);
    await open(page, face, notifications);
    await expect(page.getByText('Log in to open this page.')).toBeVisible();
    const link = await askForLink(page, sandbox, 'linh@example.com');
    await open(page, face, link);
    await expect(page.getByText('Welcome to Vantorix.')).toBeVisible();

    // The old mail, opened once more, signs nobody out.
    await open(page, face, link);
    // The session is still there, so the used link leads to an offer to go on as linh and not to
    // an error.
    await page.getByRole('button', { name: 'Continue as linh' }).click();
    await open(page, face, notifications);
    await expect(page.getByText('Welcome to Vantorix.')).toBeVisible();

    expectProblem(/422|has been used/);
    // This window has no session to fall back on, so here the used link itself is judged and
    // refused.
    const elsewhere = await openFace(face);
    await open(elsewhere, face, link);
    await expect(elsewhere.getByText('This login link has been used or has expired.')).toBeVisible();
    // On the phone it lies above the page until it is closed.
    if (face === 'phone') await elsewhere.getByRole('button', { name: 'Close' }).click();
    await expect(elsewhere.getByRole('button', { name: 'Email me a login link' })).toBeVisible();
  });

  test(`${face}: logging out leaves nothing of the user behind`, async ({ sandbox, open: openFace }) => {
    const page = await openFace(face);
    // Both faces lie in this browser; each looks after its own part.
    const kept = () =>
      page.evaluate(
        ofPhone =>
          Object.entries(localStorage)
            .filter(([key]) => key.startsWith('phone:') === ofPhone)
            .join(),
        face === 'phone',
      );
    await sandbox.signIn(page, 'linh', face === 'phone' ? `/phone?link=${notifications}` : notifications);
    await expect(page.getByText('Welcome to Vantorix.')).toBeVisible();
    // Shows that the name is stored to begin with; otherwise the check after logging out would
    // also pass on storage that never held it. A key such as "phone:x" counts for the phone face
    // only, a key "x" for the website only.
    expect(await kept()).toContain('linh');

    if (face === 'phone') {
      // A link from outside logs nobody out.
      await page.goto('/phone');
      await page.getByRole('button', { name: 'Menu' }).click();
      await page.getByRole('button', { name: 'Log out' }).click();
    } else {
      // Another site may have led here.
      await page.goto('/home/vn-en/logout');
      // Opening the logout address is not enough to log out. The page asks first, and after a
      // refusal the name must still be stored.
      await page.getByRole('button', { name: 'Stay logged in' }).click();
      await expect(page.getByTestId('root.landing')).toBeVisible();
      expect(await kept()).toContain('linh');
      // So may an article of ours.
      await page.evaluate(() => window.location.assign('/home/vn-en/logout'));
      await page.getByRole('button', { name: 'Log out' }).click();
    }
    // Polled, because the click returns without waiting for the storage to be emptied.
    await expect.poll(kept).not.toContain('linh');
    const cookies = async () => (await page.context().cookies()).map(({ name }) => name);
    await expect.poll(cookies).not.toContain('session'); // the server is told after the screen is clear
    await open(page, face, notifications);
    await expect(page.getByText('Log in to open this page.')).toBeVisible();
  });
}

test('a browser that speaks Chinese gets in by the mailed link', async ({ browser, sandbox, problems }) => {
  // Opened by hand because the locale has to be set when the window is created. It gets the same
  // list of seen problems as the test.
  const page = await openWindow(browser, 'website', sandbox, problems.seen, { locale: 'zh-TW' });
  await page.goto('/btc/vn-en/login');
  const link = await askForLink(page, sandbox, 'linh@example.com');
  // The letter was asked for on an English page, so its path is expected to contain /vn-en/, which
  // becomes /vn-zh-TW/ here. If that part were missing, replace would return the path unchanged
  // and the test would no longer cover Chinese.
  await page.goto(link.replace('/vn-en/', '/vn-zh-TW/'));
  await expect(page.getByRole('button', { name: 'linh' })).toBeVisible();
});

test('whoever opens the mail in another tab finds both signed in, and can use a link of another account', async ({
  sandbox,
  website,
}) => {
  await website.goto('/btc/vn-en/login');
  const link = await askForLink(website, sandbox, 'linh@example.com');
  // A tab of the same context, so the session that the link brings belongs to both tabs.
  const mail = await website.context().newPage();
  await mail.goto(link);
  // The first tab still stands at the login form and is not reloaded; it has to notice the login
  // by itself.
  for (const tab of [mail, website]) await expect(tab.getByRole('banner')).toContainText('linh');
  await expect(website.getByText('Check your email')).toBeHidden();

  // Sent by the test and not by a tab, so both tabs stay signed in as linh until the new link is
  // opened.
  await fetch(`${sandbox.url}/api/v1/users/request_login`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ email: 'thandi@example.com' }),
  });
  await mail.goto(await mailedLink(sandbox, 'thandi@example.com'));
  // With linh signed in, a link of another account changes nothing until it is confirmed.
  await expect(mail.getByRole('heading', { name: 'Log in as thandi?' })).toBeVisible();
  await mail.getByRole('button', { name: 'Log in as thandi' }).click();
  for (const tab of [mail, website]) await expect(tab.getByRole('banner')).toContainText('thandi');
});

test("whoever is led to a stranger's login link learns whose it is, and stays out", async ({ sandbox, open }) => {
  const stranger = await open('website');
  await stranger.goto('/btc/vn-en/login');
  const link = await askForLink(stranger, sandbox, 'chidi@example.com');
  const reader = await open('website');
  const opened: string[] = [];
  // Listens before the link is opened, so that requests of the very first load are caught as well.
  reader.on('request', request => opened.push(request.url()));
  await reader.goto(link);
  await expect(reader.getByRole('heading', { name: 'Log in as chidi?' })).toBeVisible();
  // Seeing whose link it is must not sign the reader in: no session cookie may exist before the
  // answer.
  expect((await reader.context().cookies()).map(({ name }) => name)).not.toContain('session');
  await reader.getByRole('button', { name: "That's not me" }).click();
  await expect(reader.getByRole('button', { name: 'Email me a login link' })).toBeVisible();
  // Covers everything requested since the link was opened, the refusal included.
  expect(opened.filter(url => url.startsWith('vantorix:'))).toEqual([]);

  // Its owner may have opened the mail in another browser.
  await reader.goto(link);
  // The earlier refusal did not use up the link, so the same one still works.
  await reader.getByRole('button', { name: 'Log in as chidi' }).click();
  await expect(reader.getByRole('banner')).toContainText('chidi');
});

test('a purchase goes on in the tab that the mail opened, not in the one behind', async ({ sandbox, website }) => {
  await website.goto('/home/vn-en/notifications');
  const link = await askForLink(website, sandbox, 'linh@example.com');
  const mail = await website.context().newPage();
  await mail.goto(link);
  await expect(mail.getByRole('heading', { name: 'Notifications' })).toBeVisible();
  await expect(website.getByRole('banner')).toContainText('linh');
  // Both tabs are signed in now and either could go on. The one behind must not stand at the page
  // that was asked for.
  await expect(website).not.toHaveURL(/notifications/);
});

test('a build that Google knows leaves for its page, and comes back with somebody signed in', async ({
  website,
  expectProblem,
}) => {
  expectProblem(/LOCAL_NETWORK_ACCESS/); // a page that the test changed may open no socket to this machine
  // The pages believe that nobody plays Google; the sandbox takes the address itself for Google's token.
  await website.route(/\/login(#|$)/, async route => {
    const answer = await route.fetch();
    // Replaces the flag with a client id in the page as delivered. The group remembers which kind
    // of quote surrounds the name, plain or HTML-escaped, and $1 repeats it, so
    // PLAYED_SIGN_IN":true becomes GOOGLE_CLIENT_ID":"our-name" and the data around it stays
    // readable.
    const body = (await answer.text()).replace(/PLAYED_SIGN_IN(&quot;|"):true/, 'GOOGLE_CLIENT_ID$1:$1our-name$1');
    await route.fulfill({ response: answer, body });
  });
  await website.route('https://accounts.google.com/**', route => {
    const asked = new URL(route.request().url()).searchParams;
    expect(asked.get('client_id')).toBe('our-name');
    // The answer travels in the fragment, which browsers do not send to a server, so the script of
    // the page has to read it. The state goes back just as it came, which lets the page match the
    // answer to its own request.
    const back = `${asked.get('redirect_uri')}#state=${asked.get('state')}&id_token=linh@example.com`;
    return route.fulfill({ contentType: 'text/html', body: `<script>location.replace('${back}')</script>` });
  });
  await website.goto('/btc/vn-en/login');
  await expect(website.getByRole('button', { name: 'Continue with Facebook' })).toBeHidden();
  await website.getByRole('button', { name: 'Continue with Google' }).click();
  await expect(website.getByRole('banner')).toContainText('linh');
  // Once the login is done, the token must no longer stand in the address.
  expect(website.url()).not.toContain('id_token');
});
