/*
 * Sends USDT from outside to a deposit address and follows it on both faces, from the address
 * through the list of deposits to the transaction. The sandbox's clock is held meanwhile, so the
 * test decides when a deposit is pending and when it is done.
 */
import { expect, test } from './fixtures';

const WALLET = '/home/vn-en/dashboard/wallets?currency=usdt&action=deposit';
const faces = { website: WALLET, phone: `/phone?link=${encodeURIComponent(WALLET)}` };

for (const [face, address] of Object.entries(faces))
  test(`${face}: coins from outside are followed from their address to their transaction`, async ({
    sandbox,
    open,
  }) => {
    const page = await open(face as keyof typeof faces);
    await sandbox.signIn(page, 'linh', address);
    const shown = page.getByTestId('address').getByRole('img');
    // Addresses on Tron begin with T, those on Polygon with 0x: the first letters show which
    // network is in use.
    await expect(shown).toHaveAttribute('aria-label', /^T/);

    await page.getByTestId('network-field').click();
    await page.getByRole('option', { name: 'Polygon' }).click();
    await expect(shown).toHaveAttribute('aria-label', /^0x/);
    const before = (await shown.getAttribute('aria-label')) ?? '';
    await page.getByRole('button', { name: 'New address' }).click();
    await expect(shown).not.toHaveAttribute('aria-label', before);

    await page.getByRole('button', { name: 'Your deposits' }).click();
    await expect(page.getByText('43.00 USDT')).toBeVisible();
    // Time has to stand still before the coin is sent, or "Pending" could pass unseen.
    await sandbox.do('hold-time');
    await sandbox.do('send-coin', { network: 'polygon', amount: '31.5' });
    // 0.05 minutes are three seconds: enough for the deposit to be listed, too few for it to be
    // done.
    await sandbox.do('advance', { minutes: '0.05' });
    const deposit = page.getByRole('link', { name: /31\.50 USDT/ });
    await expect(deposit).toContainText('Pending');
    await sandbox.do('advance', { minutes: '1' });
    await expect(deposit).toContainText('Done');

    await deposit.click();
    await expect(page.getByText('POLYGON')).toBeVisible();
    await expect(page.getByRole('link', { name: /^0x/ })).toBeVisible();
  });
