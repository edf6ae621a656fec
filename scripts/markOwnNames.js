/**
 * Marks every name that one of our modules takes from another. The website's files say most of them several times; marked,
 * they can be told from everything else and written shortly (`ownNames.js`). Exports need no mark: the bundler writes them
 * in one way.
 */
const MARK = '$own';

module.exports = ({ types: t }) => ({
  name: 'mark-own-names',
  visitor: {
    'ImportDeclaration|ExportNamedDeclaration'({ node }, { filename }) {
      if (filename.includes('node_modules') || !/^(@\/|\.)/.test(node.source?.value ?? '')) return;
      for (const one of node.specifiers) {
        const taken = t.isImportSpecifier(one) ? 'imported' : t.isExportSpecifier(one) && 'local';
        const { name = 'default' } = one[taken] ?? {};
        if (name !== 'default' && !name.endsWith(MARK)) one[taken] = t.identifier(name + MARK);
      }
    },
  },
});
module.exports.MARK = MARK;
