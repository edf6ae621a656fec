/*
 * Borrows nothing by hand, but reads the price of sale from the page and moves the market to one
 * cent above it, then onto it. The market is stopped first, so that the price stays where the road
 * puts it.
 */
import { expect, test } from './fixtures';

test('collateral is sold at exactly the price that its owner was shown, and only then', async ({ sandbox, phone }) => {
  await sandbox.do('stop-market');
  await sandbox.do('set-price', { coin: 'btc', usd: '60000' }); // USDT is worth a dollar with it
  // The way there begins at the wallet.
  await sandbox.signIn(phone, 'linh', `/phone?link=${encodeURIComponent('/home/vn/coin-details/btc')}`);
  await phone.getByTestId('detail-supply-btc').click();
  await expect(phone.getByTestId('lending-submit')).toBeVisible();
  await phone.evaluate(
    detail => window.dispatchEvent(new CustomEvent('vantorix:link', { detail })),
    '/lending/vn/my-assets',
  );
  const shown = phone.getByTestId('lending-my-assets-page').getByTestId('liquidation-price-btc');
  await expect(shown).toContainText('Now: 60,000.00 USDT');
  // Takes the first amount before "USDT" and drops its commas: "48,123.45 USDT" becomes 48123.45.
  const price = Number((await shown.innerText()).match(/([\d,.]+) USDT/)?.[1]?.replace(/,/g, ''));

  // `toFixed` also removes the rounding noise of adding 0.01. At this price the warning must show
  // while the debt is still open.
  await sandbox.do('set-price', { coin: 'btc', usd: (price + 0.01).toFixed(2) });
  await expect(phone.getByText(/^Your collateral is close to being sold/).last()).toBeVisible();
  await expect(phone.getByTestId('repay-usdt')).toBeVisible();

  await sandbox.do('set-price', { coin: 'btc', usd: price.toFixed(2) });
  await expect(phone.getByText('You owe nothing to the lending pool.')).toBeVisible();
  await phone.getByText('Borrowing and lending history').click();
  await phone.getByRole('link', { name: 'Sale of collateral' }).press('Enter');
  // `toLocaleString` puts the commas back for the comparison, so 48123.45 is looked for as
  // "48,123.45 USDT/BTC".
  await expect(phone.getByTestId('lending-transaction-detail')).toContainText(`${price.toLocaleString('en')} USDT/BTC`);
});
