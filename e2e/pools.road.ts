/*
 * Takes coins into a pool, lets them earn and takes them out again, once on the website and once
 * in the phone frame. Each step works on the position the one before it left, and the sandbox's
 * clock is moved on before the checks that need time to have passed.
 */
import { expect, test } from './fixtures';

const POOLS = '/pool/vn-en/pool-list';
/**
 * The phone takes the page as a query value, so its slashes are escaped: /pool/vn-en/pool-list
 * becomes %2Fpool%2Fvn-en%2Fpool-list.
 */
const faces = { website: POOLS, phone: `/phone?link=${encodeURIComponent(POOLS)}` };

for (const [face, address] of Object.entries(faces))
  test(`${face}: coins go into a pool, earn there and come back with what they earned`, async ({ sandbox, open }) => {
    const page = await open(face as keyof typeof faces);
    await sandbox.signIn(page, 'linh', address);
    await page.getByRole('row', { name: /BTC\/USDT/ }).click();
    await page.getByTestId('amount0Desired').fill('0.001');
    // Nobody types the second amount. Waiting for a digit from 1 to 9 holds the submit back while
    // the field is empty or 0.
    await expect(page.getByTestId('amount1Desired')).toHaveValue(/[1-9]/);
    await page.getByTestId('submit-amm-position').click();
    await expect(page.getByTestId('leaves-btc')).toContainText('0.00100000 BTC');
    await page.getByTestId('dialog-confirm').click();

    await expect(page.getByText('Your coins are on their way into the pool.')).toBeVisible();
    await sandbox.do('advance', { minutes: '0.1' });
    await expect(page.getByRole('heading', { name: 'Your position in BTC/USDT is open' })).toBeVisible();
    const fees = page.getByTestId('position-fees');
    await expect(fees).toContainText('0.00000000 BTC');
    await sandbox.do('advance', { minutes: '3' });
    await expect(fees).not.toContainText('0.00000000 BTC');

    await page.getByRole('button', { name: 'Take out' }).click();
    await page.getByTestId('remove-amm-position').getByTestId('dialog-confirm').click();
    await expect(page.getByTestId('amm-position-status')).toContainText(/being closed/i);
    await sandbox.do('advance', { minutes: '0.1' });
    await expect(page.getByRole('heading', { name: 'Your position in BTC/USDT is closed' })).toBeVisible();
  });
