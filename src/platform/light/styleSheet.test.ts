/*
 * Compares the light StyleSheet with the toolkit's by what elements get from it: classes and
 * inline styles. The second test watches the text of the sheet to see when a rule is written.
 */
import Toolkit from 'react-native-web/dist/exports/StyleSheet';
import Light from './styleSheet';

/**
 * A function, so that each side gets objects that the other has not touched.
 */
const styles = () => ({
  base$raw: { color: 'black', font: 'inherit', margin: 0 },
  card: { padding: 8, paddingLeft: 4, borderRadius: 3, marginStart: 2, flex: 1 },
  raised: { shadowColor: 'red', shadowOpacity: 0.5, shadowRadius: 3, transform: [{ translateY: 4 }] },
  open: { padding: 9, pointerEvents: 'box-none' },
});

/** The classes and own styles of elements in both directions of writing. */
function draw(StyleSheet: typeof Toolkit) {
  const { base$raw, card, raised, open } = StyleSheet.create(styles());
  // The same styles in changing order, nested, with a false among them and one not made by
  // `create`, since later ones win.
  const elements = [
    [base$raw, card],
    [card, [raised, false, open]],
    [open, { opacity: 0.5, marginEnd: 3 }, card],
    [{}],
  ];
  return ['ltr', 'rtl'].flatMap(writingDirection => elements.map(one => StyleSheet(one, { writingDirection })));
}

test('elements look as the toolkit draws them', () => {
  expect(draw(Light as unknown as typeof Toolkit)).toEqual(draw(Toolkit));
});

test('a style has its rules as soon as something is drawn with it, and none before', () => {
  const { rare } = Light.create({ rare: { letterSpacing: 12.5 } });
  // Has to be asked before the drawing below, which writes the rule.
  expect(Light.getSheet().textContent).not.toContain('12.5px');
  Light([rare]);
  expect(Light.getSheet().textContent).toContain('letter-spacing:12.5px');
});
