import type { Page } from '@playwright/test';
import { pages } from '@/app/pages';
import { people } from '../sandbox/p2p/offers/people';
import { addressesOf } from './addresses';
import { expect, type Face, openSandbox, openWindow, test } from './fixtures';

/** Pages that lead on by themselves, that only strangers see, or that only builds for tests have. */
const elsewhere =
  /^(?!root\.)|^root\.(login|logout|googleOauthCallback|actionVerificationCancel|sellOrders|rateOurApp|tesUI|gameInApp|fiatDeposit\w+RedirectInit)/;
const states = Object.keys(pages).filter(name => !elsewhere.test(name));

/** What a reader must never see: the name of a text in place of the text, and what a program says when it has nothing. */
const slips = /\b[a-z]+(?:_[a-z\d]+)+\b|\bundefined\b|\bNaN\b|\[object \w+\]/g;

const names = Object.values(people).flatMap(({ usernames }) => usernames.split(' '));
const slipsIn = (text: string) => (text.match(slips) ?? []).filter(word => !names.includes(word));

const languages = { en: 'en-US', vi: 'vi-VN' };
const open = {
  website: (page: Page, address: string) => page.goto(address),
  phone: (page: Page, address: string) => page.goto(`/phone?link=${encodeURIComponent(address)}`),
};

for (const face of ['website', 'phone'] satisfies Face[])
  for (const [language, locale] of Object.entries(languages))
    test(`${face}: every page speaks ${language} in whole words, and fits a narrow screen`, async ({ browser }) => {
      test.setTimeout(180_000);
      const sandbox = await openSandbox();
      const page = await openWindow(browser, face, sandbox, [], { locale, viewport: { width: 390, height: 844 } });
      const addresses = await addressesOf(page, states, { username: 'minhanh' });
      await sandbox.signIn(page, 'linh', face === 'phone' ? '/phone' : '/home/vn/notifications');
      const found: Record<string, unknown> = {};
      for (const state of states) {
        await open[face](page, (addresses[state] ?? '').replace('/vn/', `/vn-${language}/`));
        await expect(page.getByTestId(state).last()).toBeVisible();
        await expect(page.locator('[role=progressbar]:not([aria-valuenow])')).toHaveCount(0); // nothing loads any more
        const words = slipsIn(await page.locator('body').innerText());
        const tooWide = await page.evaluate(() => document.documentElement.scrollWidth - innerWidth);
        if (words.length > 0 || tooWide > 0) found[state] = { words, tooWide };
      }
      await sandbox.close();
      expect(found).toEqual({});
    });
