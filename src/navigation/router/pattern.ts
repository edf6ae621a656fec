import { segment } from '@/core/http/address';

/**
 * Address patterns: literal text with named parameters.
 * ":id" is any text without "/", ":id(\\d+)" only what the expression allows, a "?" behind it makes it optional
 * together with the "/" in front of it.
 */
interface Parameter {
  name: string;
  /** "/" when it begins its own segment. */
  before: string;
  allowed: string;
  optional: boolean;
}
type Piece = string | Parameter;

const parameter = /(\/?):(\w+)(?:\(((?:[^()])+)\))?(\?)?/g;

function read(pattern: string): Piece[] {
  const pieces: Piece[] = [];
  let end = 0;
  for (const found of pattern.matchAll(parameter)) {
    const [whole, before = '', name = '', allowed = '[^/]+?', optional] = found;
    if (found.index > end) pieces.push(pattern.slice(end, found.index));
    pieces.push({ name, before, allowed, optional: optional !== undefined });
    end = found.index + whole.length;
  }
  if (end < pattern.length) pieces.push(pattern.slice(end));
  return pieces;
}

const escaped = (text: string) => text.replace(/[\\^$.*+?()[\]{}|/-]/g, '\\$&');

function compile(pattern: string) {
  const source = read(pattern).map(piece => {
    if (typeof piece === 'string') return escaped(piece);
    const value = `${piece.before}(${piece.allowed})`;
    return piece.optional ? `(?:${value})?` : value;
  });
  // Without the flag "u": some patterns hold character classes that it forbids.
  return new RegExp(`^${source.join('').replace(/\\\/$/, '')}/?$`);
}

// Most visits try a handful of the patterns: each is compiled when an address first begins like it.
const compiled = new Map<string, RegExp>();

/** The parameters of a path that fits the pattern. */
export function matchPath(pattern: string, path: string): Record<string, string> | undefined {
  const literal = pattern.slice(0, pattern.search(/\/?:|$/));
  if (!path.startsWith(literal === '/' ? '' : literal)) return undefined;

  const expression = compiled.get(pattern) ?? compile(pattern);
  compiled.set(pattern, expression);
  const found = expression.exec(path);
  if (!found) return undefined;
  const names = read(pattern).filter(piece => typeof piece !== 'string');
  const values = names.map(({ name }, at) => [name, decoded(found[at + 1])]);
  return Object.fromEntries(values.filter(([, value]) => value));
}

const decoded = (text = '') => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text; // a stray "%", typed by hand
  }
};

/** The path of a page. A parameter that is missing is left out, also where the pattern wants it. */
export function buildPath(pattern: string, params: Record<string, unknown>) {
  const path = read(pattern).map(piece => {
    if (typeof piece === 'string') return piece;
    const value = params[piece.name];
    return value === undefined || value === null || value === '' ? '' : piece.before + segment(String(value));
  });
  return path.join('');
}
