const { readFileSync } = require('node:fs');
const { join, posix } = require('node:path');

const FOLDERS = ['@/ui/kit', '@/ui/components', '@/ui/shared'];
const known = new Map();

/** Exported name → the file behind the index, and the name there. */
function exportsOf(folder) {
  if (known.has(folder)) return known.get(folder);
  const text = readFileSync(join(__dirname, '../src', folder.slice(2), 'index.ts'), 'utf8');
  const fileOf = path => (path.startsWith('.') ? posix.join(folder, path) : path);
  const names = new Map();
  for (const [, isType, list, path] of text.matchAll(/export (type )?\{([^}]+)\} from '([^']+)'/g))
    for (const entry of list
      .split(',')
      .map(one => one.trim())
      .filter(Boolean)) {
      const [inside, outside = inside] = entry.replace(/^type /, '').split(' as ');
      names.set(outside, { isType: Boolean(isType) || entry.startsWith('type '), file: fileOf(path), name: inside });
    }
  const rest = /export \* from '([^']+)'/.exec(text)?.[1];
  const found = { names, rest: rest && fileOf(rest) };
  known.set(folder, found);
  return found;
}

/**
 * An import from an index of the user interface becomes imports of the files behind it. A page of the website then loads
 * only the components that it draws, and a test only those that it tries.
 */
module.exports = ({ types: t }) => ({
  name: 'direct-imports',
  visitor: {
    Program(program) {
      for (const path of program.get('body')) {
        if (!path.isImportDeclaration() || !FOLDERS.includes(path.node.source.value)) continue;
        if (path.node.importKind === 'type' || path.node.specifiers.some(one => !t.isImportSpecifier(one))) continue;
        const { names, rest } = exportsOf(path.node.source.value);
        const direct = path.node.specifiers.flatMap(specifier => {
          const wanted = specifier.imported.name;
          const { isType, file, name } = names.get(wanted) ?? { file: rest, name: wanted };
          if (!file) throw path.buildCodeFrameError(`${path.node.source.value} has no ${wanted}.`);
          if (isType || specifier.importKind === 'type') return [];
          return t.importDeclaration([t.importSpecifier(specifier.local, t.identifier(name))], t.stringLiteral(file));
        });
        path.replaceWithMultiple(direct);
      }
      program.scope.crawl();
    },
  },
});
