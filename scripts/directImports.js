const { createHash } = require('node:crypto');
const { existsSync, readdirSync, readFileSync } = require('node:fs');
const { dirname, join, posix, relative } = require('node:path');

const source = join(__dirname, '../src');
const fileOf = path =>
  ['.ts', '.tsx', '/index.ts'].map(end => join(source, path.slice(2) + end)).find(file => existsSync(file));

/** Folders whose index names what stands in the files behind it. */
const FOLDERS = new Set(
  readdirSync(source, { recursive: true })
    .filter(name => /[\\/]index\.ts$/.test(name))
    .map(name => `@/${name.replaceAll('\\', '/').slice(0, -'/index.ts'.length)}`),
);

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
  const lists = keyword =>
    [...text.matchAll(new RegExp(`^${keyword} (type )?\\{([^}]+)\\}(?: from '([^']+)')?;`, 'gm'))].flatMap(
      ([, type = '', list, other]) =>
        list
          .split(',')
          .filter(one => one.trim())
          .map(entry => {
            const [inside, outside = inside] = entry
              .trim()
              .replace(/^type /, '')
              .split(' as ');
            return { inside, outside, other, isType: /type /.test(type + entry) };
          }),
    );
  const behind = ({ inside, other, isType }) => {
    const found = exportsOf(pathOf(other)).get(inside) ?? { path: pathOf(other), name: inside };
    return { ...found, isType: found.isType || isType };
  };
  const imported = new Map(lists('import').map(one => [one.outside, one]));
  for (const one of lists('export')) {
    const from = one.other ? one : imported.get(one.inside);
    if (from) names.set(one.outside, behind({ ...from, isType: from.isType || one.isType }));
    else if (!names.has(one.outside)) names.set(one.outside, { path, name: one.outside, isType: one.isType });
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
    .update(readFileSync(require.resolve('./markOwnNames')))
    .update(JSON.stringify([...FOLDERS].map(folder => [folder, ...exportsOf(folder)])))
    .digest('hex');

const pathFrom = (filename, name) =>
  name.startsWith('.')
    ? `@/${posix.join(relative(source, dirname(filename)).replaceAll('\\', '/'), name)}`.replace(/\/$/, '')
    : name;

/**
 * An import from an index becomes imports of the files behind it. A page of the website then loads only what it uses, and
 * a test only what it tries.
 */
module.exports = ({ types: t }) => ({
  name: 'direct-imports',
  visitor: {
    Program(program, { filename = '' }) {
      if (!filename.startsWith(source)) return;
      for (const statement of program.get('body')) {
        const isImport = statement.isImportDeclaration();
        if (!isImport && !(statement.isExportNamedDeclaration() && statement.node.source)) continue;
        const { specifiers, source: index, importKind, exportKind } = statement.node;
        const folder = pathFrom(filename, index.value);
        const hasNames = specifiers.every(one => t.isImportSpecifier(one) || t.isExportSpecifier(one));
        if (!FOLDERS.has(folder) || !specifiers.length || !hasNames || (importKind ?? exportKind) === 'type') continue;
        const names = exportsOf(folder);
        const direct = specifiers.flatMap(one => {
          if ((one.importKind ?? one.exportKind) === 'type') return [];
          const wanted = (isImport ? one.imported : one.local).name;
          const { isType, path, name } = names.get(wanted) ?? {};
          if (!path) throw statement.buildCodeFrameError(`${folder} has no ${wanted}.`);
          if (isType) return [];
          const behind = t.stringLiteral(path);
          return isImport
            ? t.importDeclaration([t.importSpecifier(one.local, t.identifier(name))], behind)
            : t.exportNamedDeclaration(null, [t.exportSpecifier(t.identifier(name), one.exported)], behind);
        });
        statement.replaceWithMultiple(direct);
      }
      program.scope.crawl();
    },
  },
});

module.exports.stateOfIndexes = stateOfIndexes;
