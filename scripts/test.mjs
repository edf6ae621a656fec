/**
 * `npm test` proves everything: format and lint, types, tests, the bundles of all three platforms, the native
 * configuration, and the roads through a real browser. `npm run check` is its quick sister for daily work.
 */
import {
  cpSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  symlinkSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { findTestBrowser, WINDOWLESS } from './chromium.js';
import { at, buildPages, expo, fail, installPackages, PlainError, run } from './ground.mjs';

const began = Date.now();
const workplace = mkdtempSync(join(tmpdir(), 'vantorix-test-'));
process.on('exit', () => rmSync(workplace, { recursive: true, force: true }));

const total = { passed: 0, failed: 0, skipped: 0 };
const reports = [];

const seconds = since => `${((Date.now() - since) / 1000).toFixed(1)} s`.padStart(8);

/** Runs one part and writes its line. A part gives its count of tests, or nothing when it is a single check itself. */
async function part(name, work) {
  const start = Date.now();
  let result;
  try {
    result = (await work()) ?? { passed: 1 };
  } catch (error) {
    result = { failed: 1, report: error instanceof PlainError ? error.message : error.stack };
  }
  const { passed = 0, failed = 0, skipped = 0, isUnsteady, report } = result;
  total.passed += passed;
  total.failed += failed;
  total.skipped += skipped;
  if (failed || isUnsteady) reports.push(`── ${name} ──\n\n${report}`);
  const tests = passed + failed > 1 ? `${passed + failed} tests` : '';
  console.log(`${failed ? '✗' : '✓'} ${name.padEnd(38)}${tests.padStart(10)}${seconds(start)}`);
}

async function succeeds(program) {
  const { code, output } = await program;
  if (code !== 0) throw new PlainError(output.trim());
}

const jest = at('node_modules/jest/bin/jest.js');
const tool = (path, ...args) => run(process.execPath, [at('node_modules', path), ...args]);

const lint = () => succeeds(tool('@biomejs/biome/bin/biome', 'ci', '--error-on-warnings', '.'));
const walls = () => succeeds(run(process.execPath, [at('scripts/walls.mjs')]));
/** What it has found out stays in `.build`: the next time only what changed since is read again. */
const types = project => () =>
  succeeds(
    tool('typescript/bin/tsc', '-p', project, '--incremental', '--tsBuildInfoFile', at('.build', `${project}.types`)),
  );

async function runJest(...choice) {
  const file = join(workplace, 'jest.json');
  rmSync(file, { force: true });
  // Room for what is soon forgotten, in MB: with node's usual 16 a fifth of the time goes into clearing up.
  const options = ['--json', `--outputFile=${file}`, '--passWithNoTests', ...choice];
  const { output } = await run(process.execPath, ['--max-semi-space-size=64', jest, ...options]);
  if (!existsSync(file)) throw new PlainError(output);
  const result = JSON.parse(readFileSync(file, 'utf8'));
  return {
    passed: result.numPassedTests,
    // A file that cannot even be loaded holds no test that could fail.
    failed: result.numFailedTests + result.numRuntimeErrorTestSuites,
    skipped: result.numPendingTests,
    broken: result.testResults.filter(one => one.status === 'failed'),
  };
}

/** More files than this are no slip of a busy machine. */
const FEW = 8;

/** Like a road, a file that fails gets a second try, alone. If it passes then, it is told all the same. */
async function unitTests(...choice) {
  const { broken, ...first } = await runJest(...choice);
  const report = broken.map(one => `${one.name}\n${one.message}`).join('\n\n');
  if (broken.length === 0 || broken.length > FEW) return { ...first, report };
  const again = await runJest('--maxWorkers=2', '--runTestsByPath', ...broken.map(one => one.name));
  if (again.failed) return { ...first, report };
  return { ...first, passed: first.passed + first.failed, failed: 0, isUnsteady: true, report };
}

/** A phone's bundle, as the store builds make it: compiled to bytecode for the phone's own engine. */
async function phoneBundle(platform) {
  const folder = join(workplace, platform);
  await succeeds(expo(['export', '-p', platform, '--max-workers', '2', '--output-dir', folder]));
  if (!readdirSync(join(folder, '_expo/static/js', platform)).some(name => name.endsWith('.hbc')))
    throw new PlainError(`The ${platform} bundle was not compiled to bytecode.`);
}

/** Side by side, as the compiler takes long and only one processor. */
async function phoneBundles() {
  await Promise.all([phoneBundle('android'), phoneBundle('ios')]);
}

/** The native projects that a store build starts from, made in a folder of their own. */
async function nativeProjects() {
  const copy = join(workplace, 'native');
  mkdirSync(copy);
  for (const name of ['app.config.ts', 'package.json', 'tsconfig.json', 'assets', 'src/words/unloaded.json'])
    cpSync(at(name), join(copy, name), { recursive: true });
  symlinkSync(at('node_modules'), join(copy, 'node_modules'), 'junction');
  const host = 'exchange.example';
  const secondHost = 'exchange2.example'; // for countries that the first one can't be reached from
  const env = {
    EXPO_PUBLIC_API_URL: `https://${host}`,
    EXPO_PUBLIC_BUILT_IN_API_DOMAINS: new URLSearchParams({ domains: `https://${secondHost}` }).toString(),
  };
  await succeeds(expo(['prebuild', '--no-install'], { cwd: copy, env }));

  const { output } = await expo(['config', '--json'], { cwd: copy, env });
  const { scheme, android, ios } = JSON.parse(output);
  const expected = {
    'android/app/src/main/AndroidManifest.xml': [
      'android.permission.CAMERA',
      `android:scheme="${scheme[0]}"`,
      // Login links out of mails open the app, and no other one can take them.
      'android:autoVerify="true"',
      // For languages that are read from right to left.
      'android:supportsRtl="true"',
      `android:scheme="https" android:host="${host}"`,
      `android:scheme="https" android:host="${secondHost}"`,
      '@drawable/notification_icon',
    ],
    'android/app/build.gradle': [`applicationId '${android.package}'`],
    'ios/Vantorix/Info.plist': [
      'NSCameraUsageDescription',
      'NSMicrophoneUsageDescription', // films of documents are refused without it
      'NSFaceIDUsageDescription',
      '<string>remote-notification</string>',
      `<string>${scheme[0]}</string>`,
    ],
    'ios/Vantorix/Supporting/zh-Hant.lproj/InfoPlist.strings': ['NSCameraUsageDescription'],
    'ios/Vantorix/Vantorix.entitlements': [`applinks:${host}`, `applinks:${secondHost}`],
    'ios/Vantorix.xcodeproj/project.pbxproj': [`PRODUCT_BUNDLE_IDENTIFIER = "${ios.bundleIdentifier}"`],
  };
  // Whoever may ask for them has to say why, and we have no reason.
  const unwanted = [
    'ExpoLocalization_supportsRTL',
    'AD_ID',
    'NSUserTrackingUsageDescription',
    '"android.permission.RECORD_AUDIO"/>',
  ];
  for (const [file, texts] of Object.entries(expected)) {
    const content = readFileSync(join(copy, file), 'utf8');
    for (const text of texts) if (!content.includes(text)) throw new PlainError(`${file} lacks ${text}`);
    for (const text of unwanted) if (content.includes(text)) throw new PlainError(`${file} has ${text}`);
  }
}

/**
 * Debian and its relatives install the browser by themselves, the one without windows where they have it; elsewhere it
 * takes a person.
 */
async function installBrowser() {
  if (process.env.CHROMIUM_PATH || findTestBrowser()?.endsWith(WINDOWLESS)) return;
  const admin = process.getuid?.() === 0 ? [] : ['sudo', '-n'];
  const apt = (...words) => {
    const [program, ...args] = [...admin, 'apt-get', ...words];
    return run(program, args, { env: { DEBIAN_FRONTEND: 'noninteractive' } }).catch(() => {}); // no such program here
  };
  console.log('Installing a browser for the tests …');
  await apt('update');
  await apt('install', '-y', '--no-install-recommends', WINDOWLESS);
  if (!findTestBrowser()) await apt('install', '-y', '--no-install-recommends', 'chromium');
}

async function roads() {
  if (!findTestBrowser())
    throw new PlainError(
      'The browser tests need Chromium or Chrome, and it could not be installed here. Install it (on Debian:\n' +
        'sudo apt-get install chromium), or set CHROMIUM_PATH to the program if it is in an unusual place.',
    );
  const file = join(workplace, 'roads.json');
  const { output } = await run(
    process.execPath,
    [at('node_modules/@playwright/test/cli.js'), 'test', '--reporter=line,json'],
    { env: { PLAYWRIGHT_JSON_OUTPUT_FILE: file, ROAD_WORKERS: process.env.ROAD_WORKERS ?? '6' } },
  );
  if (!existsSync(file)) throw new PlainError(output);
  const { stats, errors } = JSON.parse(readFileSync(file, 'utf8'));
  return {
    passed: stats.expected + stats.flaky,
    failed: stats.unexpected + errors.length,
    skipped: stats.skipped,
    // A road that was walked only at the second try has a fault to find: it is told in full, also when all is well.
    isUnsteady: stats.flaky > 0,
    report: output.replace(/^\[\d+\/\d+\].*\n/gm, ''),
  };
}

/**
 * The phones' bundles begin with the roads: they take long, but few processors. The unit tests take what is left, and all
 * of it in the end.
 */
async function everything() {
  const small = async () => {
    await Promise.all([
      part('format and lint', lint),
      part('walls between features', walls),
      part('types, phone', types('tsconfig.json')),
      part('types, browser', types('tsconfig.web.json')),
    ]);
    await part('unit tests', () => unitTests('--maxWorkers=6'));
  };
  const bundles = async () => {
    await Promise.all([part('bundle for the browser', buildPages), installBrowser()]);
    await Promise.all([part('roads through the browser', roads), part('bundles for Android and iOS', phoneBundles)]);
  };
  await Promise.all([small(), bundles(), part('native projects, Android and iOS', nativeProjects)]);
}

/** Lists that nearly every file leans on. Types prove what they name; `npm test` runs all the rest. */
const LISTS =
  /^src\/(words|app\/(pages|features|firstRoutes|laterRoutes)\.ts)|(^|\/)(pages|features|firstRoutes|routes)\.ts$/;

/**
 * What the uncommitted change can touch: the changed files, whose tests jest finds while it starts, and all tests of a
 * changed sandbox area.
 */
async function touched() {
  const git = async (...args) => (await run('git', args)).output.split('\n').filter(Boolean);
  const changed = [
    ...(await git('diff', '--name-only', '--diff-filter=d', '--relative', 'HEAD')),
    ...(await git('ls-files', '--others', '--exclude-standard')),
  ].filter(file => /\.[jt]sx?$/.test(file) && !LISTS.test(file));
  const areas = new Set(changed.filter(file => file.startsWith('sandbox/')).map(file => file.split('/')[1]));
  // Whatever changes there can bring a request that docs/api doesn't know yet.
  const described = areas.size ? [at('sandbox/requests.test.ts')] : [];
  const played = [...areas].flatMap(area => findTests(at('sandbox', area)));
  return [...changed.filter(file => !file.startsWith('sandbox/')), ...described, ...played];
}

const findTests = folder =>
  statSync(folder).isDirectory()
    ? readdirSync(folder, { recursive: true })
        .filter(name => /\.test\.tsx?$/.test(name))
        .map(name => join(folder, name))
    : [];

async function testsOfChange() {
  const files = await touched();
  return files.length ? unitTests('--findRelatedTests', ...files) : { passed: 0 };
}

const quick = () =>
  Promise.all([
    part('format and lint', lint),
    part('walls between features', walls),
    part('types, phone', types('tsconfig.json')),
    part('types, browser', types('tsconfig.web.json')),
    part('unit tests of what changed', testsOfChange),
  ]);

await installPackages().catch(fail);
await (process.argv.includes('--quick') ? quick() : everything());

for (const report of reports) console.log(`\n${report}`);
console.log(`\nTook ${seconds(began).trim()}.`);
console.log(`${total.passed} passed, ${total.failed} failed${total.skipped ? `, ${total.skipped} skipped` : ''}`);
process.exitCode = total.failed ? 1 : 0;
