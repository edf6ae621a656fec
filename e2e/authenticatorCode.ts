/*
 * Fetches somebody's current six digits from the sandbox's page and enters them where a form asks
 * for them.
 */
import type { Page } from '@playwright/test';
import type { SandboxControl } from './fixtures';

/** What the authenticator app on somebody's phone shows now. */
export async function codeOf(username: string, { url }: SandboxControl) {
  const page = await (await fetch(`${url}/sandbox`)).text();
  // A name that isn't listed gives an empty string, not an error.
  return new RegExp(`<li>${username}<output>(\\d{6})`).exec(page)?.[1] ?? '';
}

export async function enterCode(page: Page, code: string, button: string) {
  await page.getByLabel('Authenticator code').fill(code);
  await page.getByRole('button', { name: button, exact: true }).click();
}
