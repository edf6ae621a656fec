import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures';

const linksOf = (page: Page) => page.getByRole('banner').locator('a:not([href$=logout])');

/** Where the header leads while this menu is open. */
async function addressesBehind(button: Locator) {
  const page = button.page();
  const links = linksOf(page);
  const before = await links.count();
  await button.click();
  await expect(links.nth(before)).toBeAttached();
  // Some rows of the narrow menu stand below others.
  const groups = page.getByRole('navigation', { name: 'Menu' }).locator('[aria-expanded=false]');
  while (await groups.count()) await groups.first().click();
  const addresses = await links.evaluateAll(all => all.map(link => link.getAttribute('href') ?? ''));
  await page.keyboard.press('Escape');
  return addresses;
}

/** Opens an address as a link does, and waits for its page. */
async function expectPage(page: Page, address: string) {
  await page.evaluate(to => {
    for (const piece of document.querySelectorAll<HTMLElement>('main > *')) piece.dataset.old = '';
    history.pushState({ key: to }, '', to);
    dispatchEvent(new PopStateEvent('popstate'));
  }, address);
  await expect(page.locator('main > :not([data-old])').filter({ hasText: /\w/ }).first(), address).toBeAttached();
  await expect(page.getByText("This page doesn't exist"), address).toHaveCount(0);
}

test('every front door that the header leads to is open, from wide and from narrow windows', async ({
  sandbox,
  website,
}) => {
  await sandbox.signIn(website, 'linh', '/home/vn/settings');
  const found = new Set<string>();
  const collect = async (button: Locator) => {
    for (const address of await addressesBehind(button)) found.add(address);
  };
  for (const menu of ['earn', 'more-dropdown-toggle', 'wallet-menu', 'dashboard', 'user'])
    await collect(website.getByTestId(menu));
  // From an open menu, one press leads to any other.
  for (const menu of ['user', 'earn']) await website.getByTestId(menu).click();
  await expect(website.getByTestId('earn')).toHaveAttribute('aria-expanded', 'true');
  await website.setViewportSize({ width: 390, height: 844 });
  await expect(website.getByTestId('earn')).toHaveCount(0); // the wide menu has gone, with its links
  await collect(website.getByRole('button', { name: 'Menu' }));
  expect(found.size).toBeGreaterThan(12);
  // All other pages are opened by their address elsewhere. What a front door shows depends on its area.
  for (const address of found) if (/^\/[\w-]+\/vn$/.test(address)) await expectPage(website, address);
});
