import { atomic, classic, inline } from 'react-native-web/dist/exports/StyleSheet/compiler';
import { createSheet } from 'react-native-web/dist/exports/StyleSheet/dom';
import { preprocess } from 'react-native-web/dist/exports/StyleSheet/preprocess';
import { styleq } from 'styleq/dist/styleq';
import { localizeStyle } from 'styleq/dist/transform-localize-style';

type Style = Record<string, unknown>;

const sheet = createSheet();
/** Each style that was made by `create`: its name until something is drawn with it, then its classes. */
const made = new WeakMap<Style, string | Style>();

/**
 * The toolkit writes the rules of every style when its module is loaded. Most belong to pieces that a first screen doesn't
 * show: here a style gets its rules when something is drawn with it.
 */
function create<Styles extends Record<string, Style>>(styles: Styles): Styles {
  for (const [name, style] of Object.entries(styles)) if (style && !style.$$css) made.set(style, name);
  return styles;
}

function classesOf(style: Style) {
  const known = made.get(style);
  if (typeof known !== 'string') return known;
  const [name, isWhole] = known.split('$raw');
  const [classes, rules] = isWhole === undefined ? atomic(preprocess(style)) : classic(style, name as string);
  for (const [texts, order] of rules) for (const text of texts) sheet.insert(text, order);
  made.set(style, classes);
  return classes;
}

const resolverFor = (isRightToLeft: boolean) =>
  styleq.factory({
    transform(style: Style) {
      const classes = classesOf(style);
      return classes ? localizeStyle(classes, isRightToLeft) : preprocess(style);
    },
  });
const resolvers = { ltr: resolverFor(false), rtl: resolverFor(true) };

/** The classes of an element, and what stands in its own `style`. */
function StyleSheet(styles: unknown, { writingDirection }: { writingDirection?: string } = {}) {
  const isRightToLeft = writingDirection === 'rtl';
  const [classes, own] = resolvers[isRightToLeft ? 'rtl' : 'ltr'](styles);
  return [classes, own && inline(own, isRightToLeft)];
}

const absoluteFillObject = { position: 'absolute', left: 0, right: 0, top: 0, bottom: 0 };

export default Object.assign(StyleSheet, {
  absoluteFillObject,
  absoluteFill: create({ fill: { ...absoluteFillObject } }).fill,
  create,
  compose: (first: unknown, second: unknown) => [first, second],
  flatten: (...styles: unknown[]): Style => Object.assign({}, ...styles.flat(Number.POSITIVE_INFINITY)),
  getSheet: () => ({ id: sheet.id, textContent: sheet.getTextContent() }),
  hairlineWidth: 1,
});
