export interface HtmlElement {
  name: string;
  attributes: Record<string, string>;
  children: HtmlNode[];
}
/** An element, or the text between two. */
export type HtmlNode = HtmlElement | string;

const WITHOUT_END = new Set(['area', 'br', 'col', 'embed', 'hr', 'img', 'input', 'link', 'meta', 'source', 'wbr']);
/** What stands in these is not for reading. One that never ends takes all that follows, so that nothing is read twice. */
const UNREADABLE =
  /<(script|style|template|noscript)\b[^>]*(?:>[\s\S]*?(?:<\/\1\s*>|$)|$)|<!--[\s\S]*?(?:-->|$)|<!doctype[^>]*(?:>|$)/gi;
/** A tag ends before the next begins, and its name is read whole: of thousands that have no end, each is looked at once. */
const TAG = /<(\/?)([a-z][a-z\d-]*)(?![a-z\d-])((?:[^<>"']|"[^"]*"|'[^']*')*)>/gi;
const ATTRIBUTE = /([^\s=/"'>]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+)))?/g;
/** A new one of these ends the one before it. */
const SIBLINGS = new Set(['li', 'p', 'tr', 'td', 'th', 'dt', 'dd', 'option']);

const ENTITIES: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
  copy: '©',
  reg: '®',
  trade: '™',
  hellip: '…',
  mdash: '—',
  ndash: '–',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
  laquo: '«',
  raquo: '»',
  bull: '•',
  middot: '·',
  rarr: '→',
  larr: '←',
  euro: '€',
  pound: '£',
  yen: '¥',
  times: '×',
  deg: '°',
};

const decode = (text: string) =>
  text.replace(/&(?:#x([\da-f]+)|#(\d+)|([a-z]+));/gi, (whole, hex, decimal, name) => {
    if (name) return ENTITIES[name] ?? whole;
    const code = hex ? Number.parseInt(hex, 16) : Number(decimal);
    return code <= 0x10ffff ? String.fromCodePoint(code) : whole;
  });

const readAttributes = (text: string) =>
  Object.fromEntries(
    [...text.matchAll(ATTRIBUTE)].map(([, name = '', ...values]) => [
      name.toLowerCase(),
      decode(values.find(value => value !== undefined) ?? ''),
    ]),
  );

/** Deeper than anybody writes. What lies deeper is read as if it stood here: drawing thousands of levels fails. */
const DEEPEST = 40;

/** Reads HTML the way browsers do, also where an end is missing. Nothing of it is ever run. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlElement = { name: '', attributes: {}, children: [] };
  const open = [root];
  const inside = () => open.at(-1) as HtmlElement;
  const addText = (text: string) => {
    if (text) inside().children.push(decode(text));
  };

  const source = html.replace(UNREADABLE, '');
  let read = 0;
  for (const match of source.matchAll(TAG)) {
    const [whole, end, tag = '', attributes = ''] = match;
    const name = tag.toLowerCase();
    addText(source.slice(read, match.index));
    read = match.index + whole.length;
    if (end) {
      const at = open.findLastIndex(element => element.name === name);
      if (at > 0) open.length = at;
      continue;
    }
    if (SIBLINGS.has(name) && inside().name === name) open.pop();
    const element = { name, attributes: readAttributes(attributes), children: [] };
    inside().children.push(element);
    if (!WITHOUT_END.has(name) && !attributes.endsWith('/') && open.length < DEEPEST) open.push(element);
  }
  addText(source.slice(read));
  return root.children;
}

const textOf = (node: HtmlNode): string => (typeof node === 'string' ? node : node.children.map(textOf).join(''));

/** What somebody reads of it, without its markup. */
export const plainText = (html: string) => parseHtml(html).map(textOf).join('');
