import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createContext, Script } from 'node:vm';
import type { EnvConfig } from '@/core/env/records';
import { keeper } from './kept';
import type { openRouter } from './openRouter';

type Router = ReturnType<typeof openRouter>;

/** `npm run build` has put it beside the server. */
const built = join(__dirname, 'router.js');

async function readScript(): Promise<string> {
  if (existsSync(built)) return readFileSync(built, 'utf8');
  const [{ build }, { browserScript }] = await Promise.all([import('esbuild'), import('../scripts/browserScript.js')]);
  const entry = join(__dirname, 'openRouter.ts');
  const { outputFiles } = await build({ ...browserScript, entryPoints: [entry], write: false } as object);
  return outputFiles?.[0]?.text ?? '';
}

let script: Promise<Script> | undefined;

/** It takes the better part of a second, once: a server begins with it. */
export function routerIsReady(): Promise<Script> {
  script ??= readScript().then(text => new Script(`${text};app.openRouter`));
  return script;
}

/** A coin or a country that the exchange opens has its pages after so many ms. */
const SETTLED = 60_000;
const keep = keeper<Router>(SETTLED, 300);

/**
 * The website's own router, for a server that has to know which addresses exist. The app's routes also say what leads from
 * page to page, and that reaches into all of the app: they run in a room of their own, with as much of a browser as they
 * look at.
 */
export const routerOf = (env: EnvConfig): Promise<Router> =>
  keep(env.serverEnv.current_country ?? '', async () => {
    const code = await routerIsReady();
    const nothing = { querySelector: () => null };
    const room = { URLSearchParams, document: nothing, navigator: {}, location: {}, window: { location: {} } };
    return code.runInContext(createContext(room))(env);
  });
