/*
 * Tests what belongs to the app as a whole: which country and language it opens in, login by mail,
 * recovery from lost connections, notices, updates, and the talk with the older phone app that
 * shows the website inside itself. Where both faces are tested, one path serves for both, and
 * addressOn wraps it for the phone. The sandbox is put into the wanted state before the page that
 * has to cope with it is opened.
 */
import type { OffersAnswer } from '@/features/p2p/offers/records';
import { expect, test } from './fixtures';

test.use({ hasSite: true });

const faces = ['website', 'phone'] as const;
/**
 * The path travels as the value of a parameter, so it is encoded: "/btc/vn" becomes
 * "/phone?link=%2Fbtc%2Fvn".
 */
const addressOn = (face: (typeof faces)[number], path: string) =>
  face === 'phone' ? `/phone?link=${encodeURIComponent(path)}` : path;

test.describe('a first visit from Nigeria', () => {
  test.use({ locale: 'en-NG' });
  for (const face of faces) {
    test(`${face}: the exchange opens in the country and language of the device`, async ({ open }) => {
      const page = await open(face);
      // Waits from before the visit, because the settings are asked for while the page loads.
      const settings = page.waitForRequest(/env-config/);
      await page.goto(face === 'phone' ? '/phone' : '/');
      // The device's "en-NG" is split: NG gives the country, en the language.
      expect((await settings).url()).toContain('country=ng&locale=en');
      await expect(page.getByText('NGN').first()).toBeVisible();
    });
  }
});

test.describe('a device that speaks German', () => {
  test.use({ locale: 'de-VN' });
  for (const face of faces) {
    test(`${face}: the exchange speaks English and says why, once`, async ({ open }) => {
      const page = await open(face);
      const why = page.getByText("Vantorix isn't available in your language yet");
      await page.goto(face === 'phone' ? '/phone' : '/');
      await expect(why).toBeVisible();
      await page.reload();
      // Prices have to be there first. On a page that is still empty the notice would count as
      // hidden, and the next check would prove nothing.
      await expect(page.getByText('VND').first()).toBeVisible();
      await expect(why).toBeHidden();
    });
  }
});

for (const face of faces) {
  test(`${face}: a mailed link brings its reader in, to what they own and in their language`, async ({
    sandbox,
    open,
  }) => {
    const page = await open(face);
    await page.request.post('/api/v1/users/request_login', { data: { email: 'linh@example.com' } });
    const { letters } = await (await fetch(`${sandbox.url}/sandbox/api/outbox`)).json();
    // Keeps the last part of the link's path: "/btc/vn/login/abc" gives "abc". The address below
    // is then built anew with "vn-vi", which is why the page must speak Vietnamese.
    const token = new URL(letters[0].link).pathname.split('/').at(-1);
    await page.goto(addressOn(face, `/eth/vn-vi/login/${token}`));
    await expect(page.getByText('Tổng tài sản của bạn')).toBeVisible();
    await expect(page.locator('html')).toHaveAttribute('lang', 'vi');
  });

  test(`${face}: a trade that was opened without a live connection follows what was missed`, async ({
    sandbox,
    open,
    expectProblem,
  }) => {
    expectProblem(/WebSocket|403/); // the live connection is refused, whichever way it is tried
    const page = await open(face);
    await sandbox.signIn(page, 'linh', '/sandbox');
    const query = 'scope=public&offer_type=sell&coin_currency=btc&country_code=vn';
    const { offers } = (await (await page.request.get(`/api/v1/offers?${query}`)).json()) as OffersAnswer;
    // Where there are terms, they would come first.
    const offer = offers.find(one => one.payment_method === 'local_bank' && !one.terms_of_trade);
    if (!offer) throw new Error('Nobody has such an offer');
    // The seller is made absent before the trade is opened, so that the steps below decide how it
    // goes on.
    await sandbox.do('character', { username: offer.username, character: 'absent' });
    const data = { offer_id: offer.id, coin_amount: offer.min_amount };
    const { ref } = await (await page.request.post('/api/v1/trades', { data })).json();

    // Has to come before the page is opened: the trade is to load while the live connection can't
    // be made.
    await sandbox.do('disconnect', { seconds: '2' });
    await page.goto(addressOn(face, `/btc/vn/trades/${ref}`));
    const timeToPay = page.getByText('Time left to pay:');
    await expect(timeToPay).toBeVisible();
    // The page may have no connection at this moment, so it has to learn of the payment
    // afterwards.
    await sandbox.do('pay-trade', { ref });
    // Every round moves the page's clock ten seconds on and then looks for half a second, until
    // the trade has caught up. A single jump could come before the page has set its timer.
    await expect(async () => {
      await page.clock.fastForward(10_000); // until the next try to connect
      await expect(timeToPay).toBeHidden({ timeout: 500 });
    }).toPass();
  });

  test(`${face}: what the operator tells everybody stands on the front page`, async ({ sandbox, open }) => {
    // The same call for every place, so the two notices differ only in where they belong and what
    // they say.
    const tell = (place: string, message: string) =>
      sandbox.do('notice', { place, coin: '', kind: 'warning', message });
    // The tags and the whole script have to go, and the words around them stay: "Tron is being
    // mended" is what remains.
    await tell('global', '<b>Tron</b> is being mended<script>alert()</script>');
    await tell('lending', 'Loans are closed today');
    const page = await open(face);
    await page.goto(face === 'phone' ? '/phone' : '/');
    await page.getByRole('button', { name: /^Tron is being mended/ }).click();
    await expect(page.getByTestId('notice-message')).toHaveText('Tron is being mended');
  });
}

test('the website says that the network is lost, until it is back', async ({ website, expectProblem }) => {
  expectProblem(/ERR_INTERNET_DISCONNECTED|Loading module/);
  await website.goto('/btc/vn');
  // The offers have to be on the page before the network goes, or the test would only see a page
  // that never loaded.
  await expect(website.getByRole('button', { name: /^Buy from / }).first()).toBeVisible();
  await website.context().setOffline(true);
  await expect(website.getByTestId('flash-messages')).toContainText("You're offline.");
  await website.context().setOffline(false);
  await expect(website.getByTestId('flash-messages')).toHaveCount(0);
});

test('a downloaded update waits below the app for a press', async ({ phone }) => {
  await phone.goto('/phone');
  // The app has to be running before the event is sent: nobody hears one that comes earlier.
  await phone.getByRole('tab', { name: 'Market' }).waitFor();
  const detail = { appVersion: '1.1.0', label: 'v3' };
  await phone.evaluate(update => window.dispatchEvent(new CustomEvent('vantorix:update', { detail: update })), detail);
  const bar = phone.getByRole('button', { name: /Version 1\.1\.0 v3/ });
  // The press loads the page anew. Both are started together, so that a quick load isn't missed.
  await Promise.all([phone.waitForEvent('load'), bar.click()]);
  await expect(bar).toHaveCount(0);
});

test('inside the older phone app, the website tells what is around it and goes where it is sent', async ({
  sandbox,
  website,
}) => {
  // Runs before the page's own scripts, and again at each load: the website finds the bridge from
  // the start, and the list of sent messages begins empty after every full load.
  await website.addInitScript(() => {
    const sent: string[] = [];
    Object.assign(window, { sent, ReactNativeWebView: { postMessage: (text: string) => sent.push(text) } });
  });
  const heard = (name: string) =>
    website.evaluate(wanted => {
      const { sent } = window as unknown as { sent: string[] };
      // Messages read "NAME:content". The latest of a name counts, and an empty text stands for
      // none yet, so that polling can go on.
      return sent.findLast(text => text.startsWith(`${wanted}:`)) ?? '';
    }, name);
  const say = (text: string) =>
    website.evaluate(message => {
      // What the phone app runs in the page for each message.
      const page = window as unknown as { webBridgeReady: boolean; handleMessageFromNative(text: string): void };
      // Set before the message is handed over, as the phone app does it.
      page.webBridgeReady = true;
      page.handleMessageFromNative(message);
    }, text);

  await sandbox.signIn(website, 'linh', '/btc/vn?pull_to_refresh_from_mobile_app=1');
  await expect.poll(() => heard('SET_JSTORAGE')).toContain('"username":"linh"');
  await say('TOUCH_ID_AVAILABILITY:1');
  await expect.poll(() => heard('SEND_CURRENT_COUNTRY')).toBe('SEND_CURRENT_COUNTRY:vn-en');
  await expect.poll(() => heard('UPDATE_MENU_ITEMS')).toContain('"name":"logout"');
  await expect.poll(() => heard('UPDATE_TAB_BAR_ITEMS')).toContain('root.dashboard.wallets');
  await expect.poll(() => heard('UPDATE_EXCHANGE_RATES')).toContain('USD');

  // Any window can speak to this one. Only the phone app moves it.
  await website.evaluate(() => window.postMessage('GOTO:root.logout', '*'));
  // If the posted message above had been obeyed, the page would be on its way to the logout, and
  // neither the wallets nor the step back would come out right.
  await say('GOTO:root.dashboard.wallets');
  await expect(website).toHaveURL(/\/dashboard\/wallets/);
  await say('GOBACK:');
  // The question mark belongs to the parameter the visit began with: going back must lead to that
  // very address.
  await expect(website).toHaveURL(/\/btc\/vn\?/);

  await website.goto('/btc/vn/logout');
  await website.getByRole('button', { name: 'Log out' }).click();
  await expect.poll(() => heard('UPDATE_MENU_ITEMS')).toContain('"name":"login"');
  // Read once and without polling, which works because the menu has already changed to "login" by
  // now.
  expect(await heard('SET_JSTORAGE')).not.toContain('linh');
});
