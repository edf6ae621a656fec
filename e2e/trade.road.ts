import type { OffersAnswer } from '@/p2p/offers/records';
import { expect, test } from './fixtures';

/** Somebody who is paid by bank transfer, or pays so. */
async function offerAt(url: string, side: 'sell' | 'buy') {
  const query = `scope=public&offer_type=${side}&coin_currency=btc&country_code=vn&payment_methods[]=local_bank`;
  const { offers } = (await (await fetch(`${url}/api/v1/offers?${query}`)).json()) as OffersAnswer;
  const offer = offers.find(({ payment_method }) => payment_method === 'local_bank');
  if (!offer) throw new Error('Nobody trades by bank transfer');
  return `/btc/vn/offers/${offer.id}-${offer.canonical_name}`;
}

for (const face of ['website', 'phone'] as const) {
  test(`${face}: a stranger's first click on an offer ends in an open trade`, async ({ sandbox, open }) => {
    const page = await open(face);
    const go = (path: string) => page.goto(face === 'phone' ? `/phone?link=${encodeURIComponent(path)}` : path);
    await go(await offerAt(sandbox.url, 'sell'));
    await page.getByTestId('open-trade').click();

    // The login comes in between; its mail opens the app anew.
    await expect(page.getByText('Log in or create an account to go on.')).toBeVisible();
    if (face === 'phone') await page.getByRole('button', { name: 'Close' }).click();
    await page.getByRole('textbox', { name: 'Email' }).fill('linh@example.com');
    await page.getByRole('button', { name: 'Email me a login link' }).click();
    await expect(page.getByText('We sent a login link to linh@example.com')).toBeVisible();
    const { letters } = await (await fetch(`${sandbox.url}/sandbox/api/outbox`)).json();
    await go(new URL(letters[0].link).pathname);

    await page.getByTestId('from-bank-name').click();
    await page.getByText('Vietcombank', { exact: true }).click();
    await page.getByRole('button', { name: 'Confirm' }).click();
    await page.getByRole('button', { name: 'Open the trade' }).click();
    await expect(page.getByRole('button', { name: 'Open the trade' })).toBeHidden();
    await expect(async () => expect(await sandbox.do('pay-trade')).toMatchObject({ status: 'paid' })).toPass();
  });
}
