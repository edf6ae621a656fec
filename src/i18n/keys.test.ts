import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { first, later } from './tables/en';
import { TRANSLATIONS } from './translate';

const source = join(__dirname, '..');
const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter(
  name => /\.tsx?$/.test(name) && !name.includes('.test.') && !name.startsWith(join('i18n', 'tables')),
);

/** What stands between the bracket of a call and the end of its first argument. */
function firstArgument(code: string, from: number): string {
  let depth = 0;
  for (let at = from; at < code.length; at++) {
    if ('([{'.includes(code.charAt(at))) depth++;
    if (')]}'.includes(code.charAt(at)) && depth-- === 0) return code.slice(from, at);
    if (code.charAt(at) === ',' && depth === 0) return code.slice(from, at);
  }
  return '';
}

/** The keys a file names: in calls of `translate`, and in properties such as `titleKey`. */
function keysOf(code: string): string[] {
  const calls = [...code.matchAll(/\btranslate\(/g)].map(call => firstArgument(code, call.index + call[0].length));
  // A value that is compared chooses a key and is none; a key made from parts is looked up with what the data says.
  const named = calls.flatMap(argument => [
    ...argument.replace(/[!=]==? *'[^']*'|`[^`]*`/g, '').matchAll(/(?<![\w$])'([^']+)'/g),
  ]);
  const properties = code.matchAll(
    /\b(?:title|text|label|message|body|placeholder|description)Key(?:: |=\{?)['"](\w+)['"]/g,
  );
  return [...named, ...properties].map(match => match[1] as string);
}

test('every key that the code names has its words', () => {
  const missing = files.flatMap(name =>
    keysOf(readFileSync(join(source, name), 'utf8'))
      .filter(key => !Object.hasOwn(TRANSLATIONS, key))
      .map(key => `${name}: ${key}`),
  );
  expect(missing).toEqual([]);
});

test('no key stands in two areas', async () => {
  const areas = await Promise.all(Object.values(later).map(area => area()));
  const keys = [first, ...areas].flatMap(area => Object.keys(area));
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
});
