import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { parseSync, type types } from '@babel/core';
import type { Entry, Table } from '@/i18n/table';
import { languages } from '.';

type Node = types.Node;

/*
 * The order of words is a language's own. A sentence that code puts together from several texts has the English order in
 * every language, so each sentence is one text with values. What may stand side by side are whole sentences, and a label
 * with what it names ("Time left: 5 min").
 */

/** In a line as it will be drawn, this stands for the words of a text, … */
const WORDS = '\uE000';
/** … this for words that begin small, as the rest of a sentence does, … */
const REST = '\uE001';
/** … and this for any other value. */
const VALUE = '\uE002';

/** Marks that keep two pieces apart. */
const MARK = ':.!?…·|•,;–—→/\\-()\\[\\]“”"\\n';
const PIECE = `${WORDS}${REST}${VALUE}\\p{L}\\p{N}%`;
const TOGETHER = new RegExp(
  `[${WORDS}${REST}][^${MARK}]*[${PIECE}]|[${PIECE}][^${MARK}]*(${REST}|${WORDS}(?![.!?]))|\\n\\s*${REST}`,
  'u',
);
const STANDS_ALONE = new RegExp(`(^|[${MARK}])\\s*${WORDS}\\s*([${MARK}]|$)`, 'u');

/** Texts that are no sentence's part wherever they stand. */
const ALLOWED: [RegExp, why: string][] = [
  [/^time_format_\w+$/, 'units beside their number; short ones where a language has more than two forms'],
  [/^and$/, 'stands between two names in every language'],
  [/^id_over_paper_instruction$/, 'is written on a paper by hand, the same in every language'],
];

test('no sentence is put together by code', async () => {
  const language = await languages.en?.();
  const areas = await Promise.all(Object.values(language?.later ?? {}).map(load => load()));
  const table: Table = Object.assign({}, language?.first, ...areas);
  const files = execFileSync('git', ['ls-files', 'src', 'site'], { encoding: 'utf8' }).split('\n');
  const found = files
    .filter(file => /\.tsx?$/.test(file) && !/\.test\.|^src\/(words|catalogue)\//.test(file))
    .flatMap(file => joinedIn(file, readFileSync(file, 'utf8'), table));
  expect(found).toEqual([]);
});

test.each([
  ["<VText>{translate('a')} {name}</VText>", 1],
  ["<VText>{translate('label')}: {name}</VText>", 0],
  ["<VText>{translate('whole')} <Link to={x}>{translate('label')}</Link></VText>", 0],
  ["<VText><Link to={x}>{translate('label')}</Link> {translate('rest')}</VText>", 1],
  [`\`\${count} \${translate('label')}\``, 1],
  ['[translate("label"), name].filter(Boolean).join(" ")', 1],
  ['const text = translate("label"); const title = text + " " + name', 1],
  ['translate("fenced", { name: translate("label") })', 0],
  ['translate("within", { name: translate("label") })', 1],
])('%s', (source, count) => {
  const name = ({ name }: { name: string }) => name;
  const table: Table = {
    ...{ label: 'Time left', whole: 'It is over.', rest: 'to see more' },
    ...{ fenced: params => `Next: ${name(params)}.`, within: params => `Go to ${name(params)} now` },
  };
  expect(joinedIn('example.tsx', source, table)).toHaveLength(count);
});

function joinedIn(file: string, source: string, table: Table): string[] {
  if (!/translate/i.test(source)) return [];
  const plugins = ['typescript' as const, ...(file.endsWith('x') ? ['jsx' as const] : [])];
  const tree = parseSync(source, { babelrc: false, configFile: false, filename: file, parserOpts: { plugins } });
  if (!tree) return [];
  const named = new Map<string, Node>();
  walk(tree, node => {
    if (node.type === 'VariableDeclarator' && node.id.type === 'Identifier' && node.init)
      named.set(node.id.name, node.init);
    if (node.type === 'AssignmentPattern' && node.left.type === 'Identifier') named.set(node.left.name, node.right);
  });
  const linesOf = linesIn(named, table);
  const found: string[] = [];
  walk(tree, node => {
    const isJoined = isTextIn(node)
      ? linesOf(node).some(line => TOGETHER.test(line))
      : node.type === 'CallExpression' && isLookup(node) && holdsText(node, table, linesOf);
    if (isJoined) found.push(`${file}:${node.loc?.start.line} ${source.slice(node.start ?? 0, node.end ?? 0)}`);
    return isJoined;
  });
  return found;
}

/** Looks at every node, from the outside to the inside; not into one for which `see` says that it is done. */
function walk(node: Node, see: (node: Node) => unknown) {
  if (see(node)) return;
  for (const value of Object.values(node))
    for (const child of [value].flat()) if (child && typeof child === 'object' && 'type' in child) walk(child, see);
}

const isLookup = (node: Node) =>
  node.type === 'CallExpression' && node.callee.type === 'Identifier' && /^(translate|t)$/.test(node.callee.name);

/** Whether a text gets another one as a value, in the middle of its own sentence. */
function holdsText(
  { arguments: [key, params] }: types.CallExpression,
  table: Table,
  linesOf: (node: Node) => string[],
) {
  if (key?.type !== 'StringLiteral' || params?.type !== 'ObjectExpression') return false;
  return params.properties.some(
    param =>
      param.type === 'ObjectProperty' &&
      param.key.type === 'Identifier' &&
      linesOf(param.value).some(line => /[\uE000\uE001]/.test(line)) &&
      !STANDS_ALONE.test(wordsOf(table[key.value], (param.key as types.Identifier).name)),
  );
}

/** The words of an entry with the marks around them; with a param's name, that one in place of the words. */
function wordsOf(entry: Entry | undefined, param?: string): string {
  const values = new Proxy({}, { get: (_, name) => (name === param ? WORDS : VALUE) });
  return flat(typeof entry === 'function' ? entry(values) : entry);
}

const flat = (node: unknown): string => {
  if (Array.isArray(node)) return node.map(flat).join('');
  if (node && typeof node === 'object') return flat((node as { props?: { children?: unknown } }).props?.children);
  return typeof node === 'string' || typeof node === 'number' ? String(node) : '';
};

const isInline = (name: string) => /(Text|Link|Anchor|Words|Timer|Amount|BalanceView)$/.test(name);
const nameOf = ({ openingElement: { name } }: types.JSXElement) => (name.type === 'JSXIdentifier' ? name.name : '');

/** Elements whose children flow in one line. A view's stand below or beside each other. */
const isTextIn = (node: Node): boolean => {
  switch (node.type) {
    case 'TemplateLiteral':
      return true;
    case 'BinaryExpression':
      return node.operator === '+';
    case 'CallExpression':
      return (
        node.callee.type === 'MemberExpression' &&
        'name' in node.callee.property &&
        node.callee.property.name === 'join'
      );
    case 'JSXFragment':
      return node.children.some(isWords);
    case 'JSXElement':
      return nameOf(node) !== 'View' && (isInline(nameOf(node)) || node.children.some(isWords));
    default:
      return false;
  }
};

const isWords = (node: Node): boolean => {
  if (node.type === 'JSXText' || node.type === 'StringLiteral') return node.value.trim() !== '';
  if (node.type === 'JSXExpressionContainer') return isWords(node.expression);
  if (node.type === 'ConditionalExpression') return isWords(node.consequent) || isWords(node.alternate);
  if (node.type === 'LogicalExpression') return isWords(node.right);
  return node.type === 'TemplateLiteral' || isLookup(node);
};

/** All lines that the pieces give, if each is one of several. */
const inOrder = (pieces: string[][], between = '') =>
  pieces.reduce((lines, piece) => [
    ...new Set(lines.flatMap(line => piece.map(next => line + (line && next && between) + next))),
  ]);

/** What stands after a text that is handed to one of these. */
const AFTER: Record<string, string | undefined> = { withColon: ':', withSpace: ' ', beforeValue: ': ' };

/** What a piece of code draws: a line for each of its cases. */
function linesIn(named: Map<string, Node>, table: Table) {
  const following = new Set<Node>();

  const linesOf = (node: Node | null | undefined): string[] => {
    switch (node?.type) {
      case undefined:
      case 'NullLiteral':
      case 'BooleanLiteral':
      case 'JSXEmptyExpression':
        return [''];
      case 'StringLiteral':
        return [node.value];
      case 'JSXText':
        return [node.value.replace(/^\s*\n\s*|\s*\n\s*$/g, '')];
      case 'JSXExpressionContainer':
      case 'TSAsExpression':
      case 'TSNonNullExpression':
        return linesOf(node.expression);
      case 'TemplateLiteral':
        return inOrder(node.quasis.flatMap(({ value }, at) => [[value.cooked ?? ''], linesOf(node.expressions[at])]));
      case 'BinaryExpression':
        return node.operator === '+' ? inOrder([linesOf(node.left), linesOf(node.right)]) : [VALUE];
      case 'ConditionalExpression':
        return [...linesOf(node.consequent), ...linesOf(node.alternate)];
      case 'LogicalExpression':
        return [...(node.operator === '&&' ? [''] : linesOf(node.left)), ...linesOf(node.right)];
      case 'JSXFragment':
      case 'JSXElement':
        return elementLines(node);
      case 'Identifier':
        if (node.name === 'undefined') return [''];
        // Handed in, so it isn't seen here what it says.
        if (/^(label|title|caption)$/.test(node.name) && !named.has(node.name)) return [WORDS];
        return followed(named.get(node.name));
      case 'CallExpression':
        return callLines(node);
      default:
        return [VALUE];
    }
  };

  const followed = (value?: Node) => {
    if (!value || following.has(value)) return [VALUE];
    following.add(value);
    const lines = linesOf(value);
    following.delete(value);
    return lines.some(line => /[\uE000\uE001]/.test(line)) ? lines : [VALUE];
  };

  const elementLines = (node: types.JSXElement | types.JSXFragment) => {
    if (node.type === 'JSXElement' && !isTextIn(node)) return ['\n'];
    const lines = node.children.length ? inOrder([[''], ...node.children.map(linesOf)]) : [VALUE];
    const isPressed = node.type === 'JSXElement' && /\b(to|href|onPress|onClick)$/.test(attributesOf(node));
    // A link that begins with a capital says something of its own.
    return isPressed ? lines.map(line => (line.startsWith(WORDS) ? `\n${line}\n` : line)) : lines;
  };

  const callLines = (node: types.CallExpression): string[] => {
    const [first] = node.arguments;
    if (isLookup(node)) return lookedUp(first);
    const { callee } = node;
    const after = callee.type === 'Identifier' && AFTER[callee.name];
    if (after) return linesOf(first).map(line => line + after);
    if (callee.type === 'Identifier') return /Case$/.test(callee.name) ? linesOf(first) : [VALUE];
    if (callee.type !== 'MemberExpression' || callee.property.type !== 'Identifier') return [VALUE];
    if (/^(to\w+Case|trim)$/.test(callee.property.name)) return linesOf(callee.object);
    if (callee.property.name !== 'join') return [VALUE];
    const { object } = callee;
    const list =
      object.type === 'CallExpression' && object.callee.type === 'MemberExpression' ? object.callee.object : object;
    return list.type === 'ArrayExpression' && first?.type === 'StringLiteral'
      ? inOrder(list.elements.map(linesOf), first.value)
      : [VALUE];
  };

  const lookedUp = (key?: Node) => {
    const keys = keysOf(key).filter(one => Object.hasOwn(table, one));
    if (keys.length === 0) return [WORDS];
    return [
      ...new Set(keys.map(one => (ALLOWED.some(([which]) => which.test(one)) ? ',' : outline(wordsOf(table[one]))))),
    ];
  };

  const keysOf = (key?: Node): string[] => {
    if (key?.type === 'StringLiteral') return [key.value];
    if (key?.type === 'ConditionalExpression') return [...keysOf(key.consequent), ...keysOf(key.alternate)];
    if (key?.type === 'Identifier') return keysOf(named.get(key.name));
    if (key?.type === 'TSAsExpression') return keysOf(key.expression);
    if (key?.type === 'MemberExpression') return keysOf(key.object);
    if (key?.type === 'ObjectExpression')
      return key.properties.flatMap(one => (one.type === 'ObjectProperty' ? keysOf(one.value) : []));
    if (key?.type !== 'TemplateLiteral') return [];
    const form = new RegExp(`^${key.quasis.map(({ value }) => value.raw).join('.+')}$`);
    return Object.keys(table).filter(one => form.test(one));
  };

  return linesOf;
}

const attributesOf = ({ openingElement }: types.JSXElement) =>
  openingElement.attributes.map(one => (one.type === 'JSXAttribute' ? one.name.name : '')).join(' ');

/** Only the marks around its words say whether a text goes on in what stands beside it. */
const outline = (words: string) =>
  words.replace(/[\p{L}\p{N}\uE002].*[\p{L}\p{N}%\uE002]/su, whole => (/^\p{Ll}/u.test(whole) ? REST : WORDS));
