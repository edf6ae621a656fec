/*
 * Turns the command line and the environment into one checked record that a server can start from.
 * readOptions takes each value from its flag first and from the environment next, and checks the
 * API address, the port and the folder before anything else. Addresses go through originOf, also
 * those in the partner lists. Whatever doesn't fit ends in a WrongOption whose message names what
 * is wrong.
 */
import { existsSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { type BuildSettings, defaultSettings } from '@/platform/settingsRecord';

export const usage = `
  --api https://api.example.com    API_URL      the exchange's servers
  --port 8080                      PORT         where this server answers
  --address https://example.com    SITE_URL     the website's own address, if the exchange's servers don't know it
  --pages dist/web                 SITE_PAGES   the built website

Sites of others that pages may work with, with commas between them: FRAMED_SITES are shown in a frame, CARD_SITES take
payments by card, IDENTITY_SITES check faces and documents through the camera.
`;

/** Told to whoever starts the server, without a stack. */
export class WrongOption extends Error {}

function originOf(name: string, value: string) {
  const url = URL.canParse(value) ? new URL(value) : undefined;
  const isOrigin = url && /^https?:$/.test(url.protocol) && url.pathname === '/' && !url.search && !url.username;
  if (!isOrigin) throw new WrongOption(`${name} has to be an address such as https://example.com, and is "${value}".`);
  return url.origin;
}

/** The phone apps' settings, by the same names. */
const settingsIn = (env: NodeJS.ProcessEnv): Partial<BuildSettings> =>
  Object.fromEntries(
    Object.keys(defaultSettings({})).flatMap(name => {
      // An empty variable counts as unset. API_URL is left out even if its prefixed name is set,
      // since the API's address is returned as `api`.
      const value = env[`EXPO_PUBLIC_${name}`];
      return value && name !== 'API_URL' ? [[name, value]] : [];
    }),
  );

const sitesIn = (env: NodeJS.ProcessEnv, name: string) =>
  (env[name] ?? '')
    .split(/[,\s]+/)
    .filter(Boolean)
    .map((site: string) => originOf(name, site));

/** What the command line and the environment say; the command line counts more. */
export function readOptions(args: string[], env: NodeJS.ProcessEnv, pages: string) {
  const text = { type: 'string' } as const;
  let values: Partial<Record<'api' | 'port' | 'address' | 'pages', string>>;
  try {
    // parseArgs is strict unless told otherwise: an unknown flag or a stray word throws, and the
    // catch turns that into a WrongOption.
    ({ values } = parseArgs({ args, options: { api: text, port: text, address: text, pages: text } }));
  } catch (error) {
    throw new WrongOption((error as Error).message);
  }
  const api = values.api ?? env.API_URL;
  if (!api) throw new WrongOption("The exchange's servers are missing: name them with --api or API_URL.");
  // "abc" becomes NaN and fails the check for a whole number. 0 is allowed: the system then picks
  // a free port.
  const port = Number(values.port ?? env.PORT ?? 8080);
  if (!Number.isInteger(port) || port < 0 || port > 65535)
    throw new WrongOption(`"${values.port ?? env.PORT}" is no port.`);
  const folder = resolve(values.pages ?? env.SITE_PAGES ?? pages);
  if (!existsSync(join(folder, 'index.html')))
    throw new WrongOption(`There is no built website in ${folder}: "npm run build" writes it.`);

  const address = values.address ?? env.SITE_URL;
  const servers = originOf('--api', api);
  if (port && servers === `http://localhost:${port}`)
    throw new WrongOption(`${servers} would be the website itself: give it another --port.`);
  return {
    api: servers,
    port,
    pages: folder,
    address: address ? originOf('--address', address) : undefined,
    settings: settingsIn(env),
    partners: {
      framed: sitesIn(env, 'FRAMED_SITES'),
      identityChecks: sitesIn(env, 'IDENTITY_SITES'),
      cards: sitesIn(env, 'CARD_SITES'),
    },
  };
}
