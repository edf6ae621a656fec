/*
 * Asks `appLinks` for the two records that phones fetch and looks for the app names in the text of
 * `app.config.ts`, so that a name changed in one place alone fails here.
 */
import { readFileSync } from 'node:fs';
import { type AppSigners, appLinks } from './appLinks';

const config = readFileSync('app.config.ts', 'utf8');

test('the site vouches for the apps that are built here, and for none that nobody signed', () => {
  // biome-ignore lint/suspicious/noExplicitAny: phones read these records, no code of ours
  const ask = (name: string, signers: AppSigners): any => appLinks(`/.well-known/${name}`, signers);
  const signers = { ANDROID_CERTIFICATES: 'AA:01, BB:02', APPLE_TEAM_ID: 'TEAM1' };
  const [{ target }] = ask('assetlinks.json', signers);
  expect(target.sha256_cert_fingerprints).toEqual(['AA:01', 'BB:02']);
  expect(config).toContain(`package: '${target.package_name}'`);
  const { applinks } = ask('apple-app-site-association', signers);
  // The bundle identifier has dots of its own: `TEAM1.com.vantorix.app` gives the team and three
  // pieces, which are joined again below.
  const [team, ...name] = applinks.details[0].appIDs[0].split('.');
  expect(team).toBe('TEAM1');
  expect(config).toContain(`bundleIdentifier: '${name.join('.')}'`);

  expect(ask('assetlinks.json', {})).toBeUndefined();
});
