const { createHash } = require('node:crypto');
const { existsSync, readdirSync, readFileSync } = require('node:fs');
const { join, posix } = require('node:path');

const source = join(__dirname, '../src');
const fileOf = path =>
  ['.ts', '.tsx', '/index.ts'].map(end => join(source, path.slice(2) + end)).find(file => existsSync(file));

/** Folders whose index names what stands in the files behind it. */
const FOLDERS = [
  ...['ui', 'core', 'navigation'].flatMap(floor =>
    readdirSync(join(source, floor))
      .filter(name => existsSync(join(source, floor, name, 'index.ts')))
      .map(name => `@/${floor}/${name}`),
  ),
  '@/i18n',
  '@/navigation',
];

const known = new Map();

/** What a module exports: the name → the module that it comes from, and its name there. */
function exportsOf(path) {
  if (known.has(path)) return known.get(path);
  const names = new Map();
  known.set(path, names);
  const file = path.startsWith('@/') && fileOf(path);
  if (!file) return names;
  const text = readFileSync(file, 'utf8');
  const folder = file.endsWith('index.ts') ? path : posix.dirname(path);
  const pathOf = other => (other.startsWith('.') ? posix.join(folder, other) : other);

  for (const [, type, other] of text.matchAll(/^export (type )?\* from '([^']+)'/gm))
    for (const [name, found] of exportsOf(pathOf(other)))
      names.set(name, { ...found, isType: found.isType || Boolean(type) });
  // A type and a value may share a name.
  for (const [, kind, name] of text.matchAll(/^export (?:async )?(const|let|function|class|type|interface)\*? (\w+)/gm))
    names.set(name, {
      path,
      name,
      isType: (kind === 'type' || kind === 'interface') && names.get(name)?.isType !== false,
    });
  for (const [, type = '', list, other] of text.matchAll(/^export (type )?\{([^}]+)\} from '([^']+)'/gm))
    for (const entry of list.split(',').filter(one => one.trim())) {
      const [inside, outside = inside] = entry
        .trim()
        .replace(/^type /, '')
        .split(' as ');
      const found = exportsOf(pathOf(other)).get(inside) ?? { path: pathOf(other), name: inside };
      names.set(outside, { ...found, isType: found.isType || /type /.test(type + entry) });
    }
  return names;
}

/**
 * Changes when a name behind an index moves. The output of every file that imports it then changes too, which no cache
 * can know: whoever keeps output keeps it under this.
 */
const stateOfIndexes = () =>
  createHash('sha1')
    .update(readFileSync(__filename))
    .update(JSON.stringify(FOLDERS.map(folder => [folder, ...exportsOf(folder)])))
    .digest('hex');

/**
 * An import from an index becomes imports of the files behind it. A page of the website then loads only what it uses, and
 * a test only what it tries.
 */
module.exports = ({ types: t }) => ({
  name: 'direct-imports',
  visitor: {
    Program(program) {
      for (const statement of program.get('body')) {
        if (!statement.isImportDeclaration() || !FOLDERS.includes(statement.node.source.value)) continue;
        const { importKind, specifiers, source: index } = statement.node;
        if (importKind === 'type' || specifiers.some(one => !t.isImportSpecifier(one))) continue;
        const names = exportsOf(index.value);
        const direct = specifiers.flatMap(({ imported, local, importKind: kind }) => {
          if (kind === 'type') return [];
          const { isType, path, name } = names.get(imported.name) ?? {};
          if (!path) throw statement.buildCodeFrameError(`${index.value} has no ${imported.name}.`);
          if (isType) return [];
          return t.importDeclaration([t.importSpecifier(local, t.identifier(name))], t.stringLiteral(path));
        });
        statement.replaceWithMultiple(direct);
      }
      program.scope.crawl();
    },
  },
});

module.exports.stateOfIndexes = stateOfIndexes;
