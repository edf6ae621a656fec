/*
 * Checks that the files by which phones link site and apps name the same apps as the build's
 * settings, and that they are missing without signers.
 */
import { readFileSync } from 'node:fs';
import fastify from 'fastify';
import { vouchForApps } from './appLinks';

/**
 * Read as plain text and by a relative path, so the tests must run from the project's root.
 */
const config = readFileSync('app.config.ts', 'utf8');

test('the site vouches for the apps that are built here, and for none that nobody signed', async () => {
  const site = fastify();
  vouchForApps(site, { ANDROID_CERTIFICATES: 'AA:01, BB:02', APPLE_TEAM_ID: 'TEAM1' });
  const ask = async (one: ReturnType<typeof fastify>, name: string) => one.inject(`/.well-known/${name}`);
  const [{ target }] = (await ask(site, 'assetlinks.json')).json();
  expect(target.sha256_cert_fingerprints).toEqual(['AA:01', 'BB:02']);
  expect(config).toContain(`package: '${target.package_name}'`);
  const { applinks } = (await ask(site, 'apple-app-site-association')).json();
  // The team ends at the first dot; the rest, dots included, is the app's name.
  const [team, ...name] = applinks.details[0].appIDs[0].split('.');
  expect(team).toBe('TEAM1');
  expect(config).toContain(`bundleIdentifier: '${name.join('.')}'`);

  const unsigned = fastify();
  vouchForApps(unsigned, {});
  expect((await ask(unsigned, 'assetlinks.json')).statusCode).toBe(404);
});
