import domStyle from 'react-native-web/dist/exports/StyleSheet/compiler/createReactDOMStyle';
import hyphenate from 'react-native-web/dist/exports/StyleSheet/compiler/hyphenateStyleName';
import writtenValue from 'react-native-web/dist/exports/StyleSheet/compiler/normalizeValueWithProperty';
import prefixStyles from './prefixStyles';

/**
 * Styles as rules of the page. The toolkit's own also writes each start and end as left and right, and names that browsers
 * had for things before ours.
 */
type Style = Record<string, unknown>;
type Rules = [rules: string[], group: number];

const TEXTS = 1;
/** What sets several sides at once stands before what sets one: "margin" gives way to "marginTop". */
const groupOf = (name: string) => {
  if (/^(border(Color|Radius|Style|Width)|display|flex|inset|margin|over(flow|scrollBehavior)|padding)$/.test(name))
    return 2;
  if (/(Inline|Block)$/.test(name)) return 2.1;
  return /(Inline|Block|border)(Start|End)/.test(name) ? 2.2 : 3;
};

let count = 0;
const newName = () => `r-${(count++).toString(36)}`;

const block = (style: Style) =>
  `{${Object.entries(prefixStyles(domStyle(style)))
    .map(([name, value]) => `${hyphenate(name)}:${value}`)
    .sort() // "border" before "border-color"
    .join(';')}}`;

export const stringifyValueWithProperty = (value: unknown, name: string) => {
  const known = writtenValue(value, name);
  return typeof known === 'string' ? known : JSON.stringify(known || '');
};

/** Each property becomes a class of its own, which all styles with this value share. */
const known = new Map<string, string>();

export function atomic(style: Style): [compiled: Style, rules: Rules[]] {
  const compiled: Style = { $$css: true };
  const fresh: Rules[] = [];
  for (const name of Object.keys(style).sort()) {
    const value = style[name];
    if (value == null) continue;
    const key = name + stringifyValueWithProperty(value, name);
    if (!known.has(key)) {
      const own = newName();
      known.set(key, own);
      fresh.push([rulesOf(`.${own}`, name, value), groupOf(name)]);
    }
    compiled[name] = known.get(key);
  }
  return [compiled, fresh];
}

/** What pieces inside of it answer to a finger, where that differs from the piece itself. */
const INSIDE: Record<string, string> = { none: 'none', 'box-none': 'auto', 'box-only': 'none' };

function rulesOf(place: string, name: string, value: unknown): string[] {
  if (name === 'animationKeyframes') {
    const [animationName, rules] = animate(value);
    return [place + block({ animationName }), ...rules];
  }
  if (name === 'placeholderTextColor') return [`${place}::placeholder${block({ color: value, opacity: 1 })}`];
  if (name === 'pointerEvents') {
    const inside = INSIDE[value as string];
    const own = /none$/.test(value as string) ? 'none' : 'auto';
    return [
      ...(inside ? [`${place}>*${block({ pointerEvents: inside })}`] : []),
      place + block({ pointerEvents: `${own}!important` }),
    ];
  }
  const rule = place + block({ [name]: value });
  return name === 'scrollbarWidth' && value === 'none' ? [`${place}::-webkit-scrollbar{display:none}`, rule] : [rule];
}

function animate(keyframes: unknown): [names: string, rules: string[]] {
  const rules: string[] = [];
  const names = [keyframes].flat().map(steps => {
    if (typeof steps === 'string') return steps;
    const name = newName();
    const written = Object.entries(steps as Record<string, Style>).map(([step, style]) => step + block(style));
    rules.push(`@keyframes ${name}{${written.join('')}}`);
    return name;
  });
  return [names.join(), rules];
}

/** All of it as one class, which every other one goes before. */
export function classic({ animationKeyframes, ...style }: Style): [compiled: Style, rules: Rules[]] {
  const name = newName();
  const [animationName, rules] = animationKeyframes ? animate(animationKeyframes) : [undefined, []];
  return [{ $$css: true, [name]: name }, [[[...rules, `.${name}${block({ ...style, animationName })}`], TEXTS]]];
}

export const inline = (style?: Style | null) => domStyle(style ?? {}, true);
