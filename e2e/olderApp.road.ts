/*
 * Drives the older app, a shell at `/phone` that shows the website in a frame. Each test therefore
 * works on two documents: `phone` reaches the shell with its menu, dialogs and notices, and
 * `siteIn` reaches the page inside. Most tests switch the sandbox to the older app before the
 * first page opens; the last one makes the choice in the browser's storage. Where the app waits
 * for a timer, the test moves the page's clock instead of waiting itself.
 */
import type { Page } from '@playwright/test';
import { codeOf } from './authenticatorCode';
import { expect, type SandboxControl, test } from './fixtures';

/** The website, as the older app shows it. */
const siteIn = (phone: Page) => phone.frameLocator('iframe[title="Vantorix"]');
/**
 * Frame 0 is the shell itself, so the website is frame 1. Without a frame the result is empty,
 * which lets `expect.poll` try again instead of failing at once.
 */
const addressOf = (phone: Page) => phone.frames()[1]?.url() ?? '';

async function openOlderApp(sandbox: SandboxControl, phone: Page, username: string, to = '/home/vn') {
  await sandbox.do('older-app');
  // An init script runs before the page's own code and again on each load, so it has to be added
  // before `signIn` opens the app.
  await phone.addInitScript(() => localStorage.setItem('biometrics', 'enrolled'));
  await sandbox.signIn(phone, username, `/phone?link=${encodeURIComponent(to)}`);
}

test('somebody logs in and buys in the older app, which comes back to the same page', async ({
  sandbox,
  phone,
  expectProblem,
}) => {
  expectProblem(/can't reach our servers/); // a page that a link takes away leaves questions behind
  await sandbox.do('older-app');
  await phone.goto('/phone');
  const site = siteIn(phone);
  await site.getByRole('link', { name: 'Log in' }).click();
  await site.getByRole('textbox', { name: 'Email' }).fill('linh@example.com');
  await site.getByRole('button', { name: 'Email me a login link' }).click();
  await expect(site.getByText("We've sent a login link to linh@example.com")).toBeVisible();
  const { letters } = await (await fetch(`${sandbox.url}/sandbox/api/outbox`)).json();
  // The event goes to the shell's window, not to the frame. The link is handed over as an
  // argument, because the function runs in the browser and can't see the test's variables.
  const openLink = (detail: string) =>
    phone.evaluate(link => window.dispatchEvent(new CustomEvent('vantorix:link', { detail: link })), detail);
  await openLink(letters[0].link);
  await expect(
    site
      .getByTestId('user-menu')
      .or(site.getByRole('button', { name: 'Menu' }))
      .first(),
  ).toBeVisible();

  const query = 'scope=public&offer_type=sell&coin_currency=btc&country_code=vn';
  const { offers } = await (await fetch(`${sandbox.url}/api/v1/offers?${query}`)).json();
  // The steps below choose the bank that the money comes from, so the offer has to be one that is
  // paid by local bank transfer.
  const offer = offers.find((one: { payment_method: string }) => one.payment_method === 'local_bank');
  await openLink(`${sandbox.url}/btc/vn/offers/${offer.id}-${offer.canonical_name}`);
  await site.getByTestId('open-trade').click();
  await site.getByTestId('from-bank-name').click();
  await site.getByText('Vietcombank', { exact: true }).click();
  await site.getByRole('button', { name: 'Confirm', exact: true }).click();
  await site.getByRole('button', { name: 'Open the trade', exact: true }).click();
  await expect(site.getByTestId('trade-now')).toBeVisible();

  // The page changes inside the frame, so its address is polled there. The reload may come only
  // once the trade has an address.
  await expect.poll(() => addressOf(phone)).toContain('/trades/');
  // Timers due within four seconds fire before the reload. The app was opened without a link, so
  // the trade has to come back from what was kept while it ran.
  await phone.clock.runFor(4000);
  await phone.reload();
  await expect(siteIn(phone).getByTestId('trade-now')).toBeVisible();
});

test('a finger confirms there, and the key stays with the phone', async ({ sandbox, phone }) => {
  await openOlderApp(sandbox, phone, 'thandi', '/home/za/settings/touch_id');
  const site = siteIn(phone);
  // The dialog is looked for in the shell: `phone.getByRole` doesn't search inside frames.
  const confirm = () => phone.getByRole('alertdialog').getByRole('button', { name: 'Confirm' }).click();
  await site.getByRole('button', { name: 'Turn on fingerprint or face' }).click();
  await confirm();
  // The code is made for the same user who is signed in.
  await site.getByLabel('Authenticator code').fill(await codeOf('thandi', sandbox));
  // Without `exact` the name would also fit "Turn on fingerprint or face".
  await site.getByRole('button', { name: 'Turn on', exact: true }).click();
  await expect(site.getByText('On', { exact: true })).toBeVisible();
});

test('a reminder comes at its time and leads to its page', async ({ sandbox, phone }) => {
  await openOlderApp(sandbox, phone, 'linh');
  // Prices show that the website in the frame has started, before a message is sent from there.
  await expect(siteIn(phone).getByTestId('coin-price').first()).toBeVisible();
  const reminder = { type: 'kovra', title: 'Time to mine', body: 'Now', data: { sref: 'root.dashboard.wallets' } };
  // Runs inside the frame and posts to the shell as the website would. `Date.now()` is read there
  // too, so the time is 20 seconds ahead on the clock that the test moves.
  await phone.frames()[1]?.evaluate(record => {
    const text = JSON.stringify({ ...record, time: Date.now() + 20_000 });
    (window as unknown as { ReactNativeWebView: { postMessage(text: string): void } }).ReactNativeWebView.postMessage(
      `SET_SCHEDULE_NOTIFICATION:${text}`,
    );
  }, reminder);
  // 15 of the 20 seconds pass, and nothing may show yet. Another 6 make 21, just past the time.
  await phone.clock.runFor(15_000);
  await expect(phone.getByText('Time to mine')).toBeHidden();
  await phone.clock.runFor(6000);
  await phone.getByText('Time to mine').click();
  await expect.poll(() => addressOf(phone)).toContain('wallets');
});

test('what is pressed while the page still starts opens when it is there', async ({ sandbox, phone }) => {
  await openOlderApp(sandbox, phone, 'linh');
  const wallets = phone.getByRole('button', { name: 'Wallets' });
  await expect(wallets).toBeVisible();
  // Set only after the first start, so that the delay of 1.5 seconds falls on the reload below.
  await sandbox.do('delay', { path: '/frontend-api/', ms: '1500' }); // the page is loaded, and its code waits
  const frame = phone.frames()[1];
  // Waiting for the navigation begins together with the reload: begun afterwards, it could miss a
  // quick one.
  await Promise.all([frame?.waitForNavigation(), frame?.evaluate(() => location.reload())]);
  // The press falls between the loaded page and its late answers, so the shell has to keep it
  // until the website can follow.
  await wallets.click();
  await expect.poll(() => addressOf(phone)).toContain('/dashboard/wallets');
});

test('a domain that is blocked is left for the next one, and without any the app says so', async ({
  sandbox,
  phone,
  expectProblem,
}) => {
  expectProblem(/ERR_EMPTY_RESPONSE|WebSocket connection|can't reach our servers/);
  await sandbox.do('domain-away', { domain: '1' });
  await sandbox.do('older-app');
  await phone.goto('/phone');
  // The website must be there before the next line, as `new URL` throws on the empty address of a
  // missing frame.
  await expect(siteIn(phone).getByTestId('coin-price').first()).toBeVisible();
  expect(new URL(addressOf(phone)).origin).not.toBe(sandbox.url);

  // Now both domains are away, and the shell is left with its own message. Healing comes before
  // "Try again", which would otherwise fail once more.
  await sandbox.do('domain-away', { domain: '2' });
  await phone.reload();
  await expect(phone.getByRole('button', { name: 'Reset App' })).toBeVisible();
  await sandbox.do('heal');
  await phone.getByRole('button', { name: 'Try again' }).click();
  await expect(siteIn(phone).getByTestId('coin-price').first()).toBeVisible();
});

test('code of the older app that gets lost keeps nobody on the start screen', async ({
  sandbox,
  phone,
  expectProblem,
}) => {
  expectProblem(/ERR_FAILED|Loading module/);
  let losses = 0;
  // Requests 1 to 4 for the script are dropped, and from the fifth on they go through. The route
  // is set before the app opens, so that the very first request counts.
  await phone.route(/\/legacy-shell-\w+\.js$/, route => {
    losses += 1;
    return losses > 4 ? route.continue() : route.abort();
  });
  await sandbox.do('older-app');
  await phone.goto('/phone');
  await expect(phone.getByText('Looking for another way to our servers')).toBeVisible();
  await expect(siteIn(phone).getByTestId('coin-price').first()).toBeVisible();
});

test('each window of the older app keeps its language', async ({ sandbox, phone }) => {
  await openOlderApp(sandbox, phone, 'linh');
  await expect(siteIn(phone).getByRole('button', { name: 'Menu' }).first()).toBeVisible();
  // A page of the same context shares cookies and local storage with the first window. A language
  // kept only there would pass from one window to the other.
  const other = await phone.context().newPage();
  await other.goto('/phone');
  const price = siteIn(other).getByTestId('coin-price').first();
  await expect(price).toBeVisible();
  await other.getByRole('button', { name: 'Menu' }).last().click();
  await other.getByRole('button', { name: 'Tiếng Việt' }).click();
  await expect(siteIn(other).getByText('Thị trường').first()).toBeVisible();
  // The reload makes the first window find its language anew, and it must still be English after
  // the other one has changed.
  await phone.reload();
  await expect(siteIn(phone).getByText('Your total balance')).toBeVisible();
});

test('a page that takes its time is told of, until it is there', async ({ sandbox, phone }) => {
  await sandbox.do('older-app');
  await sandbox.do('hold-shell-pages', { seconds: '5' });
  await phone.goto('/phone');
  const panel = phone.getByText('This is taking longer than usual');
  // The frame has to be there before the clock moves, or a timer that starts with it would miss
  // the ten seconds.
  await expect(phone.locator('iframe')).toBeAttached();
  await phone.clock.runFor(10_000);
  await expect(panel).toBeVisible();
  await expect(siteIn(phone).getByTestId('coin-price').first()).toBeVisible();
  await expect(panel).toBeHidden();
});

test.describe('for everybody', () => {
  // Holds for this group only. The sandbox isn't told to use the older app here, so a plain start
  // brings the newer one.
  test.use({ env: 'production' });

  test('whoever went back to the older app comes over to the newer one again, and stays there', async ({ phone }) => {
    const newerApp = phone.getByRole('link', { name: 'Log in or create account' });
    await phone.goto('/phone');
    await expect(newerApp).toBeVisible();
    // The stored choice takes effect at the next start, hence the reload.
    await phone.evaluate(() => localStorage.setItem('phone:legacy-version-enable', 'true'));
    await phone.reload();
    await expect(siteIn(phone).getByTestId('coin-price').first()).toBeVisible();

    await phone.getByRole('button', { name: 'Menu' }).last().dblclick();
    await phone.getByRole('button', { name: 'Switch to the new version' }).click();
    await expect(newerApp).toBeVisible();
    // A second start shows that the way back was stored too, and not just followed once.
    await phone.reload();
    await expect(newerApp).toBeVisible();
  });
});
