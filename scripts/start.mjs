/**
 * `npm start` opens the exchange: both faces and the sandbox that plays its servers, at one address.
 * `npm run dev` does the same with pages that reload as their source changes. Further options go to the sandbox.
 */
import { spawn } from 'node:child_process';
import { buildPages, expoCli, fail, freePort, installPackages, root } from './ground.mjs';

process.chdir(root);
const reloading = process.argv.includes('--dev');

try {
  await installPackages();
  if (reloading) await startBundler();
  else await buildPages();
  await import('tsx');
  await import('../sandbox/main.ts');
} catch (error) {
  fail(error);
}

/** Expo's development server; the sandbox passes its pages on, and phones with a development build ask it directly. */
async function startBundler() {
  const port = String(await freePort(8081));
  const bundler = spawn(process.execPath, [expoCli, 'start', '--localhost', '--port', port], {
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    stdio: 'inherit',
  });
  bundler.on('exit', code => process.exit(code ?? 0));
  process.on('exit', () => bundler.kill());
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(0));
  process.argv = process.argv.filter(word => word !== '--dev').concat('--pages', `http://localhost:${port}`);
}
