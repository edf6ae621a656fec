/*
 * Holds the light style compiler against the toolkit's. Each style goes through the three ways of
 * writing it, and the resulting rules have to agree in text, group and order once generated names
 * are masked. The last test looks at the memory that `atomic` keeps between calls, which all tests
 * of this file share.
 */
import * as toolkit from 'react-native-web/dist/exports/StyleSheet/compiler';
import * as light from './styleRules';

/** Names count for nothing, nor do rules that only older browsers read. */
const written = ([, compiled]: ReturnType<typeof light.atomic>) =>
  compiled
    .filter(([rules]) => rules.length)
    .map(([rules, group]) => [
      group,
      ...rules
        .filter(
          rule => !/@-webkit-keyframes|placeholder\{(?!color)|-(moz|webkit-input|ms-input)-placeholder/.test(rule),
        )
        .map(rule =>
          rule
            .replace(/\b(css|r)-[\w$-]+/g, 'name')
            .replace(/;(?=})|-moz-user-select:none;/g, '')
            .replace('* {', '*{'),
        ),
    ]);

// The first two styles mix properties for several sides with ones for a single side, where the
// groups decide which wins.
test.each([
  { margin: 4, marginTop: 8, marginInline: 2, flex: 1, overflow: 'hidden' },
  { borderRadius: 4, borderTopLeftRadius: 0, borderColor: '#8442A6', borderWidth: 1, inset: 0 },
  { pointerEvents: 'box-none' },
  { pointerEvents: 'box-only' },
  { pointerEvents: 'none' },
  { pointerEvents: 'auto' },
  { placeholderTextColor: 'red', scrollbarWidth: 'none', opacity: 0, lineHeight: 20, zIndex: 3 },
  { fontFamily: 'System', fontWeight: '600', transform: 'scale(2)', userSelect: 'none' },
  { animationKeyframes: { '0%': { opacity: 0 }, '100%': { opacity: 1 } }, animationDuration: '1s' },
])('%j becomes the rules that the toolkit writes', style => {
  expect(written(light.atomic(style))).toEqual(written(toolkit.atomic(style)));
  // The toolkit wants a name from its caller, while the light one counts up its own; masking makes
  // them equal.
  expect(written(light.classic(style))).toEqual(written(toolkit.classic(style, 'a')));
  // Inline styles have neither names nor rules, so they are compared as they are.
  expect(light.inline(style)).toEqual(toolkit.inline(style));
});

test('who has the same value shares its class, and its rule is written once', () => {
  // No style above has this padding, so the first call has to write the rule.
  const [first] = light.atomic({ paddingTop: 77 });
  const [second, rules] = light.atomic({ paddingTop: 77, paddingBottom: undefined });
  expect([second, rules]).toEqual([first, []]);
});
