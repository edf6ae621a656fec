/**
 * The walls of the house. A file imports from its own floor or from below; a feature is entered through its face; native
 * modules are touched in `src/platform` alone. Of the rooms beside the app, each knows only those that it can do without
 * the others. Prints every import that goes through a wall.
 */
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, posix } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = dirname(dirname(fileURLToPath(import.meta.url)));

/** What each room may import of the others: the app stands alone, and the page server knows no played exchange. */
const ROOMS = { src: [], site: ['src'], sandbox: ['src', 'site'] };

/** The folders of each floor, from the ground up. */
const FLOORS = [['platform'], ['core', 'i18n'], ['ui'], ['words'], ['navigation'], ['features'], ['app', 'catalogue']];
const FEATURES = FLOORS.findIndex(([name]) => name === 'features');

/** Open to everyone, lower floors too: they hold types and actions alone. */
const DOORS = ['actions', 'records'];
/** What other features and the start may import of a feature. */
const FACES = [...DOORS, 'index', 'feature', 'example'];

/** Who may pass a wall, and why. */
const EXCEPTIONS = {
  'src/app/load.ts': 'the first screen begins to load before its page is there',
  'src/index.web.ts': 'some pages stand alone, without the app around them',
  'src/i18n/words.ts': 'keys are checked against the English table, by their types alone',
  'src/navigation/routes.ts': "states are checked against the areas' addresses, by their types alone",
  'src/index.ts': 'the phone starts the app with what Expo gives for it',
};

const NATIVE = /^(expo|expo-.*|@expo\/.*|react-native-.*|@react-native-.*|@shopify\/.*)$/;

const floorOf = file => {
  const floor = FLOORS.findIndex(names => names.includes(file.split('/')[1]));
  return floor < 0 ? FLOORS.length - 1 : floor; // src/index.ts starts the app
};

const isFile = path => existsSync(path) && statSync(path).isFile();

/** The file that an import means; nothing for a package. */
function targetOf(file, name) {
  const path = name.startsWith('@/') ? `src/${name.slice(2)}` : name.startsWith('.') && posix.join(dirname(file), name);
  if (!path) return;
  const ends = ['', '.ts', '.tsx', '.web.ts', '.web.tsx', '/index.ts', '/index.tsx'];
  return ends.map(end => path + end).find(one => isFile(join(root, one)));
}

/** The feature that a file belongs to: the outermost folder below its area that has a face. */
function featureOf(file) {
  const parts = dirname(file).split('/');
  const folders = parts.map((_, at) => parts.slice(0, at + 1).join('/')).slice(3);
  return folders.find(folder => ['index.ts', 'index.tsx', 'feature.ts'].some(name => isFile(join(root, folder, name))));
}

function wallBetween(file, name) {
  const target = targetOf(file, name);
  const [room, other] = [file, target ?? file].map(path => path.split('/')[0]);
  if (room !== other && other in ROOMS && !ROOMS[room].includes(other)) return `${room} does without ${other}.`;
  if (room !== 'src') return;
  if (NATIVE.test(name)) return file.startsWith('src/platform/') ? undefined : 'Native modules live in src/platform.';
  if (!target?.startsWith('src/')) return;
  const face = posix.basename(target).replace(/(\.web)?\.tsx?$/, '');
  if (floorOf(target) > floorOf(file))
    return DOORS.includes(face) ? undefined : 'This stands on a higher floor. Its doors are actions.ts and records.ts.';
  const feature = floorOf(target) === FEATURES && featureOf(target);
  // A list of pages names the module of each.
  const isOpen = !feature || file.startsWith(`${feature}/`) || file.endsWith('/pages.ts') || FACES.includes(face);
  if (!isOpen) return `${feature} is entered through ${FACES.join(', ')}.`;
}

const found = [];
const files = Object.keys(ROOMS).flatMap(room =>
  readdirSync(join(root, room), { recursive: true }).map(path => `${room}/${path.replaceAll('\\', '/')}`),
);
for (const file of files) {
  if (!/(?<!\.test)\.tsx?$/.test(file) || file in EXCEPTIONS || /^\w+\/testing\b/.test(file)) continue;
  const text = readFileSync(join(root, file), 'utf8');
  for (const { 1: name, index } of text.matchAll(/(?:\bfrom |\bimport\(|^import )'([^']+)'/gm)) {
    const wall = wallBetween(file, name);
    if (wall) found.push(`${file}:${text.slice(0, index).split('\n').length}  ${name}\n    ${wall}`);
  }
}
console.log(found.join('\n') || 'No import goes through a wall.');
process.exitCode = found.length ? 1 : 0;
