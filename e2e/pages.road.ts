import type { Page } from '@playwright/test';
import { pages } from '@/app/pages';
import { people } from '../sandbox/p2p/offers/people';
import { addressesOf } from './addresses';
import { expect, type Face, openSandbox, openWindow, type SandboxControl, test } from './fixtures';

/**
 * Some pages lead on by themselves: the roads through login and settings walk them. Others are closed at first, are the
 * front door of their area, which the road through the menus opens, or are only in builds for tests.
 */
const elsewhere =
  /^(?!root\.)|^root\.(lending$|login|mlmTrainingCongrats|logout|googleOauthCallback|actionConfirmation(Deny|Redirect)|actionVerificationCancel|sellOrders|rateOurApp|tesUI|vantorixExpress\.home|investmentCreateProceed|fiatDeposit\w+RedirectInit|recurringBuySchedule(Edit|Details)|spinWheel\.home|merchant(Checkout|Order|PaymentConfirmation|RegistrationRequestResult))/;
const states = Object.keys(pages).filter(name => !elsewhere.test(name));

/** What the pages about somebody look for. Where something is missing, its page says so. */
const known = {
  username: 'minhanh',
  receiverUsername: 'minhanh',
  mlmUsername: 'minhanh',
  group: 'profile',
  month: '2026-05',
  // Whoever looks for a project that isn't there is led back to the list.
  'root.artuvo.project.id': '2',
};
const missing = /status of 404/;

/** What a reader must never see: the name of a text in place of the text, and what a program says when it has nothing. */
const slips = /\b[a-z]+(?:_[a-z\d]+)+\b|\bundefined\b|\bNaN\b|\[object \w+\]/g;
const names = Object.values(people).flatMap(({ usernames }) => usernames.split(' '));

/** The screen of a game is known as a page of the web. */
const shown = (page: Page, state: string) =>
  page.getByTestId(state === 'root.gameInApp.home' ? /^(root.gameInApp.home|IN_APP_BROWSER)$/ : state).last();

const broken = "We couldn't load this page";

/** The page is there, every text that it shows is one, and none makes it wider than the screen. */
async function expectPage(page: Page, state: string) {
  await expect(shown(page, state)).toBeVisible();
  await expect(page.locator('[role=progressbar]:not([aria-valuenow]):visible')).toHaveCount(0); // nothing loads any more
  const text = await page.locator('body').innerText();
  const words = (text.match(slips) ?? []).filter(word => !names.includes(word));
  const tooWide = await page.evaluate(() => Math.max(0, document.documentElement.scrollWidth - innerWidth));
  expect({ isBroken: text.includes(broken), words, tooWide }).toEqual({ isBroken: false, words: [], tooWide: 0 });
}

/** Asked for by this browser: elsewhere the link would first say whose it is. */
async function mailedLogin(page: Page, { url }: SandboxControl): Promise<string> {
  await page.request.post(`${url}/api/v1/users/request_login`, { data: { email: 'linh@example.com' } });
  const { letters } = await (await fetch(`${url}/sandbox/api/outbox`)).json();
  return new URL(letters[0].link).pathname;
}

/** Opens a page in a running app: by a link that arrives on the phone, by a step of the browser on the website. */
const follow = {
  website: (page: Page, address: string) =>
    page.evaluate(to => {
      history.pushState(null, '', to);
      window.dispatchEvent(new PopStateEvent('popstate'));
    }, address),
  phone: (page: Page, address: string) =>
    page.evaluate(detail => window.dispatchEvent(new CustomEvent('vantorix:link', { detail })), address),
};

interface Visit {
  sandbox: SandboxControl;
  state: string;
  address: string;
}

/** A private page asks a stranger to log in, and comes back by itself afterwards. */
async function getIn(face: Face, page: Page, { sandbox, state }: Visit) {
  const login = page.getByTestId('root.login').last();
  await expect(shown(page, state).or(login).last()).toBeVisible();
  const isPrivate = await login.isVisible();
  if (isPrivate) {
    await expect(page.getByText('Log in to open this page.')).toBeVisible();
    await follow[face](page, await mailedLogin(page, sandbox));
  }
  await expectPage(page, state);
  return isPrivate;
}

const notifications = '/home/vn/notifications';

/**
 * To start the app takes a browser many times as long as to open a page in it. So each face starts once for each page: the
 * website for a user, as there a page may be drawn before its user is known, and the phone app for a stranger.
 */
const visits = {
  website: {
    async byStranger(page: Page, visit: Visit) {
      await follow.website(page, visit.address);
      if (!(await getIn('website', page, visit))) return;
      await follow.website(page, '/home/vn/logout');
      await expect(page.getByTestId('root.landing')).toBeVisible();
    },
    async byUser(page: Page, { state, address }: Visit) {
      await page.goto(address);
      await expectPage(page, state);
      await follow.website(page, notifications);
      await expect(page.getByTestId('root.notifications')).toBeVisible();
      await page.goBack();
      await expect(shown(page, state)).toBeVisible();
      await expect(page.getByText(broken)).toHaveCount(0);
    },
  },
  phone: {
    async byStranger(page: Page, visit: Visit) {
      await page.goto('/favicon.png'); // no app runs that could miss its user
      await page.context().clearCookies();
      await page.evaluate(() => localStorage.clear());
      await page.goto(`/phone?link=${encodeURIComponent(visit.address)}`);
      await getIn('phone', page, visit);
    },
    async byUser(page: Page, { state, address }: Visit) {
      await follow.phone(page, address);
      await expectPage(page, state);
    },
  },
};

/** There will be hundreds of pages: this many share an exchange and two windows. */
const TOGETHER = 24;
/** Who broke them all needs no longer list. */
const ENOUGH = 3;
const parts = Math.ceil(states.length / TOGETHER);

/** The user's languages. A new one is looked at by hand: `LANGUAGES=fa,th npx playwright test pages`. */
const languages: string[] = (process.env.LANGUAGES ?? 'vi').split(',');
const nameOf = (language: string) => new Intl.DisplayNames('en', { type: 'language' }).of(language);
const faces: Face[] = ['website', 'phone'];
const cases = faces.flatMap(face => languages.map(language => ({ face, language })));

for (const { face, language } of cases)
  for (let part = 1; part <= parts; part += 1)
    test(`${face}, ${nameOf(language)}: pages open for everybody, in whole words that fit a narrow screen (${part} of ${parts})`, async ({
      browser,
    }) => {
      test.setTimeout(240_000);
      const sandbox = await openSandbox();
      const problems: string[] = [];
      const viewport = { width: 390, height: 844 };
      const stranger = await openWindow(browser, face, sandbox, problems, { viewport });
      const user = await openWindow(browser, face, sandbox, problems, { viewport, locale: language });
      const addresses = await addressesOf(stranger, states, known);
      const home = face === 'phone' ? '/phone' : notifications;
      await stranger.goto(home);
      await sandbox.signIn(user, 'linh', home);

      const faults: Record<string, string[]> = {};
      for (const state of states.filter((_, index) => index % parts === part - 1)) {
        const visit = { sandbox, state, address: addresses[state] ?? '' };
        // Strangers read English, whatever the user reads: once is enough.
        if (language === 'vi')
          await visits[face].byStranger(stranger, visit).catch(error => problems.push(`In English: ${error}`));
        await visits[face].byUser(user, visit).catch(error => problems.push(`In ${nameOf(language)}: ${error}`));
        const found = problems.splice(0).filter(text => !missing.test(text));
        if (found.length > 0) faults[state] = found;
        if (Object.keys(faults).length === ENOUGH) break;
      }
      for (const page of [stranger, user]) await page.context().close();
      await sandbox.close();
      expect(faults).toEqual({});
    });
