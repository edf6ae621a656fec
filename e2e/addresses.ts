import type { Page } from '@playwright/test';
import { type BuildOptions, build } from 'esbuild';
import { browserScript } from '../scripts/browserScript.js';

/** The website's own router, alone: it knows the address of every page. */
const router = build({
  stdin: {
    contents: `
      export { setEnvConfig } from '@/core/env/globals';
      export { exampleAddress } from '@/navigation/router/exampleAddress';
      import { firstRoutes } from '@/app/firstRoutes';
      import { laterRoutes } from '@/app/laterRoutes';
      import { joinRoutes, offerRoutes } from '@/navigation/routes';
      offerRoutes(firstRoutes);
      joinRoutes(laterRoutes);`,
    resolveDir: process.cwd(),
  },
  ...(browserScript as BuildOptions),
  write: false,
}).then(({ outputFiles }) => outputFiles[0]?.text ?? '');

/** An address that opens each state. Parameters that name something have to be given, where the page is to find it. */
export async function addressesOf(page: Page, states: string[], given: Record<string, string>) {
  await page.goto('/sandbox');
  return page.evaluate<Record<string, string>>(`(async () => {
    ${await router}
    const answer = await fetch('/frontend-api/betakiro/env-config?country=vn');
    app.setEnvConfig(await answer.json());
    const addressOf = state => [state, app.exampleAddress(state, ${JSON.stringify(given)})];
    return Object.fromEntries(${JSON.stringify(states)}.map(addressOf));
  })()`);
}
