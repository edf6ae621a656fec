import { Children, isValidElement, type ReactNode } from 'react';
import type { Entry, Table } from '@/i18n/table';
import { Li } from '@/ui/markup';
import { languages } from '.';

/** Sentences that read well without this value in a language, or say another one in its place. */
const mayLeaveOut: Record<string, string> = {
  common_questions_item_5_content: '{currencyName}',
  lucky_trade_trade_more1: '{username}',
  offer_maker_btc_price_explanation: '{coin}',
};

test.each(Object.keys(languages).filter(locale => locale !== 'en'))(
  'texts in "%s" give the same values, links, lists and marked words as the English ones',
  async locale => {
    expect(shapesOf(await wordsOf(locale))).toEqual(shapesOf(await wordsOf('en')));
  },
);

test.each(Object.keys(languages))('a button that a text in "%s" names is loaded with that text', async locale => {
  const language = await languages[locale]?.();
  const first: Table = language?.first ?? {};
  const areas = await Promise.all(Object.values(language?.later ?? {}).map(load => load()));
  const unnamed = [first, ...areas].flatMap(area =>
    Object.values(area)
      .flatMap(entry => shapeOf(entry).match(/(?<=button )\w+/g) ?? [])
      .filter(button => typeof (area[button] ?? first[button]) !== 'string'),
  );
  expect(unnamed).toEqual([]);
});

async function wordsOf(locale: string): Promise<Table> {
  const language = await languages[locale]?.();
  const areas = await Promise.all(Object.values(language?.later ?? {}).map(load => load()));
  return Object.assign({}, language?.first, ...areas);
}

const shapesOf = (words: Table) =>
  Object.fromEntries(Object.entries(words).map(([key, entry]) => [key, shapeOf(entry, mayLeaveOut[key])]));

/** What an entry gives beside its words, such as "{coin}, bold {amount}, link to our site, list of 3". */
function shapeOf(entry: Entry, leftOut?: string) {
  if (typeof entry === 'string') return 'words';
  const given = entry(new Proxy({}, { get: (_, param) => `{${String(param)}}` }));
  const pieces = piecesOf(given).filter(piece => !leftOut || !piece.includes(leftOut));
  // Grammar decides how often a value is said and where the marks are. Links and lists are as many as in English.
  const counted = pieces.filter(piece => /^(link|list)/.test(piece));
  return [typeof given === 'string' ? 'text' : 'element', ...new Set(pieces), ...counted].sort().join(', ');
}

interface Props {
  children?: ReactNode;
  bold?: boolean;
  color?: string;
  href?: string;
  /** The button that is named. */
  of?: string;
  /** The parts of a document. */
  sections?: unknown[];
}

function piecesOf(node: ReactNode): string[] {
  return Children.toArray(node).flatMap(piece => {
    if (!isValidElement<Props>(piece)) return valuesIn(piece);
    const { children, ...props } = piece.props;
    const { bold, color, href, of: button, sections } = props;
    const inside = piecesOf(children);
    const items = sections ?? Children.toArray(children).filter(child => isValidElement(child) && child.type === Li);
    return [
      ...inside,
      ...Object.values(props).flatMap(valuesIn), // what is done when a link is pressed, for one
      ...(bold ? [['bold', ...inside].join(' ')] : []),
      ...(color ? [`${color} words`] : []),
      ...(href ? [`link to ${placeOf(href)}`] : []),
      ...(button ? [`button ${button}`] : []),
      ...(items.length ? [`list of ${items.length}`] : []),
    ];
  });
}

const valuesIn = (words: unknown) => (typeof words === 'string' && words.match(/\{\w+\}/g)) || [];

/** Languages link to articles of their own, but on the same site; mails go to the same person. */
const placeOf = (href: string) => (href.startsWith('/') ? 'our site' : href.replace(/^(https?:\/\/[^/]+).*/, '$1'));
