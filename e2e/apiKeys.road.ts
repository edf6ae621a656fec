/*
 * Makes an API key with an authenticator code, loses sight of it by a reload and revokes it, on
 * both faces.
 */
import { codeOf, enterCode } from './authenticatorCode';
import { expect, test } from './fixtures';

for (const face of ['website', 'phone'] as const)
  test(`a new API key is seen once and can be taken back (${face})`, async ({ sandbox, open }) => {
    const page = await open(face);
    const place = '/home/za/settings/api_key';
    await sandbox.signIn(page, 'thandi', face === 'phone' ? `/phone?link=${place}` : place);
    // Two presses, and still the list must hold a single key to revoke below.
    await page.getByRole('button', { name: 'Create API key' }).dblclick();
    await enterCode(page, await codeOf('thandi', sandbox), 'Confirm');
    const newKey = page.getByTestId('new-api-key');
    await expect(newKey.getByText(/^[A-Z\d]{40}$/)).toBeVisible();

    // The reload ends the one showing: the key's row with its button stays, the forty characters
    // are gone.
    await page.reload();
    const revoke = page.getByRole('button', { name: /^Revoke: Key/ });
    await expect(revoke).toHaveCount(1);
    await expect(newKey).toHaveCount(0);
    await revoke.click();
    await page.getByTestId('dialog-confirm').click();
    await expect(revoke).toHaveCount(0);
    await expect(page.getByText(/^You don't have an API key yet/)).toBeVisible();
  });
