/**
 * What every command stands on: the installed packages and the built website. Runs on plain Node, before anything is
 * installed, so it imports nothing else.
 */
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { stripVTControlCharacters } from 'node:util';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));
export const at = (...path) => join(root, ...path);

/** A failure that its reader can do something about: shown as it stands, without a stack. */
export class PlainError extends Error {}

/** Runs a program of this project; resolves with its exit code and everything that it printed. */
export function run(command, args, { env = {}, cwd = root } = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...process.env, FORCE_COLOR: '0', ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
      shell: process.platform === 'win32' && command === 'npm',
    });
    const printed = [];
    child.stdout.on('data', text => printed.push(text));
    child.stderr.on('data', text => printed.push(text));
    child.on('error', reject);
    child.on('close', code => resolve({ code, output: stripVTControlCharacters(Buffer.concat(printed).toString()) }));
  });
}

export const expoCli = at('node_modules/expo/bin/cli');

/** Expo's bundler, told to ask nobody: no questions, no network, no usage reports. */
export const expo = (args, { env = {}, cwd = root } = {}) =>
  run(process.execPath, [expoCli, ...args], {
    cwd,
    env: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env },
  });

/** Whether `node_modules` holds what the lock file asks for; npm notes there what it has installed. */
function packagesAreThere() {
  const note = at('node_modules/.package-lock.json');
  if (!existsSync(note)) return false;
  const installed = JSON.parse(readFileSync(note, 'utf8')).packages;
  const wanted = JSON.parse(readFileSync(at('package-lock.json'), 'utf8')).packages;
  return Object.entries(wanted).every(
    ([path, { version, optional }]) => path === '' || optional || installed[path]?.version === version,
  );
}

export async function installPackages() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19))
    throw new PlainError(`Vantorix needs Node.js 20.19 or newer, and this is ${process.versions.node}.`);
  if (packagesAreThere()) return;
  console.log('Installing packages, this takes a minute or two the first time …');
  // Beside existing packages `install` only adds what changed; `ci` would take everything away first.
  const { code, output } = await run('npm', [existsSync(at('node_modules')) ? 'install' : 'ci', '--no-progress']);
  if (code !== 0) throw new PlainError(`The packages could not be installed. npm says:\n\n${output.trim()}`);
}

/** What the browser's bundle is made from. */
const sources = [
  'src',
  'public',
  'assets',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'scripts/arrangeCode.js',
  'scripts/codeLoader.js',
  'scripts/directImports.js',
  'scripts/leaveOut.js',
  'scripts/lightModules.js',
  'scripts/moduleText.js',
  'scripts/markOwnNames.js',
  'scripts/ownNames.js',
  'tsconfig.json',
  'package-lock.json',
];

function fingerprint() {
  const hash = createHash('sha1');
  const add = path => {
    if (/\.test\.tsx?$/.test(path) || !existsSync(path)) return;
    if (statSync(path).isDirectory()) for (const name of readdirSync(path).sort()) add(join(path, name));
    else hash.update(path.slice(root.length)).update(readFileSync(path));
  };
  for (const source of sources) add(at(source));
  return hash.digest('hex');
}

/** Builds both faces for the browser into `.build/web`, unless nothing changed since the last time. */
export async function buildPages() {
  const stamp = at('.build/web.stamp');
  const now = fingerprint();
  if (existsSync(stamp) && existsSync(at('.build/web/index.html')) && readFileSync(stamp, 'utf8') === now) return;
  console.log('Building the website and the phone app for the browser …');
  const fresh = at(`.build/web-${process.pid}`);
  const { code, output } = await expo(['export', '-p', 'web', '--output-dir', fresh]);
  if (code !== 0) {
    rmSync(fresh, { recursive: true, force: true });
    throw new PlainError(`The website could not be built. The bundler says:\n\n${output.trim()}`);
  }
  // In one move, so that an open sandbox never serves half a website.
  rmSync(at('.build/web'), { recursive: true, force: true });
  renameSync(fresh, at('.build/web'));
  writeFileSync(stamp, now);
}

/** The first port from `wanted` on that nobody uses on this machine. */
export const freePort = wanted =>
  new Promise(resolve => {
    const probe = createServer();
    probe.once('error', () => resolve(freePort(wanted + 1)));
    probe.listen(wanted, () => probe.close(() => resolve(wanted)));
  });

/** Ends a command: plain errors read as text, anything else is a fault of ours and keeps its stack. */
export function fail(error) {
  console.error(error instanceof PlainError ? `\n${error.message}\n` : error);
  process.exit(1);
}
