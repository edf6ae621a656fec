/*
 * Checks that each language gives the same values, links and buttons as English, and that a button
 * named in a text is loaded with it. tablesOf merges each later area over the first words, so a
 * button may come from either. shapeOf calls an entry with named, where every property is its own
 * name in braces, and partsOf walks the returned nodes without rendering them.
 */
import { isValidElement, type ReactNode } from 'react';
import type { Entry, Language, Table } from '@/i18n/table';
import { languages } from '.';
import * as english from './en';

/** The words that come first, and each area with them. */
async function tablesOf({ first, later }: Language): Promise<Table[]> {
  const areas = await Promise.all(Object.values(later).map(area => area()));
  return [first, ...areas.map(area => ({ ...first, ...area }))];
}

/** The values, links and buttons that a text shows, each by its name. */
function partsOf(node: ReactNode): string[] {
  if (Array.isArray(node)) return node.flatMap(partsOf);
  if (!isValidElement<{ of?: string; href?: string; children?: ReactNode }>(node))
    return String(node ?? '').match(/\{\w+\}/g) ?? [];
  const { of: button, href, children } = node.props;
  return [...(button ? [`button ${button}`] : []), ...(href ? ['a link'] : []), ...partsOf(children)];
}

const named = new Proxy({}, { get: (_, name) => `{${String(name)}}` });
/**
 * A plain string, or no entry, gives ''. Order and repeats drop out, since grammar moves values
 * around: '{b} {a} {b}' becomes '{a}, {b}'.
 */
const shapeOf = (entry?: Entry) =>
  typeof entry === 'function' ? [...new Set(partsOf(entry(named)))].sort().join(', ') : '';

/** Texts of a language that can do without one of the values. */
const shorter: Record<string, string[]> = {
  vi: ['offer_maker_btc_price_explanation', 'common_questions_item_5_content'],
};

test.each(Object.entries(languages))(
  '%s speaks of the same values, links and buttons as English',
  async (code, load) => {
    const [ours, theirs] = (await Promise.all([english, await load()].map(tablesOf))).map(
      (tables): Table => Object.assign({}, ...tables),
    );
    const differ = Object.keys(ours ?? {}).filter(key => shapeOf(ours?.[key]) !== shapeOf(theirs?.[key]));
    expect(differ.filter(key => !shorter[code]?.includes(key))).toEqual([]);
  },
);

test.each(Object.entries(languages))('a button that a text of %s names is loaded with that text', async (_, load) => {
  const missing = (await tablesOf(await load())).flatMap(table =>
    Object.values(table)
      .flatMap(entry => shapeOf(entry).match(/(?<=button )\w+/g) ?? [])
      .filter(button => typeof table[button] !== 'string'),
  );
  expect(missing).toEqual([]);
});
