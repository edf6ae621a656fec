/*
 * Checks the page of a single offer on both faces: amounts typed on either side while the price
 * moves, the question before a dear purchase, and offers that can't be bought. Where a test needs
 * a certain offer, it asks the sandbox's API for the sellers, picks a record and turns it into a
 * path with `addressOf`. Settings and prices are changed through the sandbox, and the page has to
 * follow.
 */
import type { Page } from '@playwright/test';
import type { OfferRecord, OffersAnswer } from '@/features/p2p/offers/records';
import { expect, type SandboxControl, test } from './fixtures';

type Face = 'website' | 'phone';

/** On the phone a link opens the app; in a browser it is handed to it. */
const go = (page: Page, face: Face, path: string) =>
  page.goto(face === 'phone' ? `/phone?link=${encodeURIComponent(path)}` : path);
/**
 * A record with id 12 and name `abc` for btc gives `/btc/vn/offers/12-abc`. The market is fixed to
 * `vn`, which fits the country that `sellers` asks for.
 */
const addressOf = ({ id, canonical_name, coin_currency }: OfferRecord) =>
  `/${coin_currency}/vn/offers/${id}-${canonical_name}`;

/** Everybody who sells the coin in Vietnam, best price first. */
async function sellers({ url }: SandboxControl, coin: string) {
  const query = `scope=public&offer_type=sell&coin_currency=${coin}&country_code=vn`;
  const answer = await fetch(`${url}/api/v1/offers?${query}`);
  return ((await answer.json()) as OffersAnswer).offers;
}

/**
 * Both fields are looked up anew at each call, so they also work after the page has been left and
 * opened again.
 */
const pay = (page: Page) => page.getByRole('textbox', { name: 'You pay' });
const receive = (page: Page) => page.getByRole('textbox', { name: 'You receive' });

for (const face of ['website', 'phone'] as const) {
  test(`${face}: from the market to an offer, an amount either way, and the price moves on`, async ({
    sandbox,
    open,
  }) => {
    await sandbox.do('stop-market');
    const page = await open(face);
    await page.goto(face === 'phone' ? '/phone?link=/btc/vn' : '/btc/vn');
    await page
      .getByRole('button', { name: /^Buy from / })
      .first()
      .click();

    // Bare digits go in, and the field groups them by itself.
    await pay(page).fill('5000000');
    await expect(pay(page)).toHaveValue('5,000,000');
    // Read before the loop, so that each new try still compares with the amount from before the
    // price moved.
    const coins = await receive(page).inputValue();
    await expect(receive(page)).toHaveValue(/^0\.00\d{6}$/);

    // The page may still be connecting when the price moves first.
    await expect(async () => {
      // The price is sent again in each round, and a round gives the page up to four seconds. A
      // single message could be missed by a page that isn't listening yet.
      await sandbox.do('set-price', { coin: 'btc', usd: '32000' });
      await expect(receive(page)).not.toHaveValue(coins, { timeout: 4000 });
    }).toPass();
    // The side that was typed last stays as it is, and the other one is worked out from it. Below,
    // the roles change: 0.002 coins stay, and the payment moves.
    await expect(pay(page)).toHaveValue('5,000,000');
    await expect(page.getByTestId('open-trade')).toHaveText('Buy for 5,000,000 VND');

    await receive(page).fill('0.002');
    await expect(pay(page)).not.toHaveValue('5,000,000');
    await expect(receive(page)).toHaveValue('0.002');

    // An amount of 1 lies below the range, so the press has to bring the message with both limits.
    await pay(page).fill('1');
    await page.getByTestId('open-trade').click();
    await expect(page.getByText(/^Enter an amount from [\d,]+ to [\d,]+ VND/)).toBeVisible();
  });

  test(`${face}: a price far from the market needs a second yes, and going on keeps the amount`, async ({
    sandbox,
    open,
  }) => {
    await sandbox.do('stop-market');
    await sandbox.do('setting', { key: 'escrow_acceptable_over_under_pricing_pertentage', value: '0.5' });
    // The last one is the dearest only because the list is sorted by price. With no sellers this
    // would be undefined in spite of the cast, and `addressOf` would throw.
    const dearest = (await sellers(sandbox, 'btc')).at(-1) as OfferRecord;
    const page = await open(face);
    await go(page, face, addressOf(dearest));
    await pay(page).fill('3000000');
    await page.getByTestId('open-trade').click();
    // "No" must leave the amount alone, and it is no lasting answer: the next press asks again.
    await page.getByRole('button', { name: 'No', exact: true }).click();
    await expect(pay(page)).toHaveValue('3,000,000');

    await page.getByTestId('open-trade').click();
    await expect(page.getByText('This seller asks more than 0.5% above the market price. Buy anyway?')).toBeVisible();
    await page.getByRole('button', { name: 'Yes', exact: true }).click();
    await expect(page.getByRole('textbox', { name: 'Email' })).toBeVisible();
    // Each face has its own way back from the login: a button in the app, the history in the
    // browser.
    if (face === 'phone') await page.getByRole('button', { name: 'Back' }).click();
    else await page.goBack();
    await expect(pay(page)).toHaveValue('3,000,000');
  });

  test(`${face}: an own offer, and one that is gone`, async ({ sandbox, open, expectProblem }) => {
    // The seller has to be the same person who signs in below, or the page would offer a trade.
    const mine = (await sellers(sandbox, 'usdt')).find(({ username }) => username === 'linh') as OfferRecord;
    const page = await open(face);
    await sandbox.signIn(page, 'linh');
    await go(page, face, addressOf(mine));
    await expect(page.getByText("This is your own offer, so you can't trade with it yourself.")).toBeVisible();
    await expect(page.getByTestId('open-trade')).toBeHidden();

    expectProblem(/404/);
    await go(page, face, '/btc/vn/offers/9-gone');
    await page.getByRole('button', { name: 'See other offers' }).click();
    await expect(page.getByRole('button', { name: /^Buy from / }).first()).toBeVisible();
  });
}
