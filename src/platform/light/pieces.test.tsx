/*
 * Draws each example twice, with the light View and Text and with the toolkit's, and compares the
 * markup. An example is a function that receives the pieces, so both sides go through the same
 * JSX. The order of attributes is evened out first, but elements, values and class names must
 * agree. Static markup runs no effects, so what happens after a press or a measurement plays no
 * part here.
 */
import type { ComponentType, ReactElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import ToolkitText from 'react-native-web/dist/exports/Text';
import ToolkitView from 'react-native-web/dist/exports/View';
import Text from './text';
import View from './view';

type Piece = ComponentType<Record<string, unknown>>;
/**
 * The casts let the examples pass props such as `href`, which React Native's types for these
 * pieces do not have.
 */
const toolkit = { View: ToolkitView as unknown as Piece, Text: ToolkitText as unknown as Piece };
const light = { View: View as Piece, Text: Text as Piece };
/**
 * A handler is not written into the markup, but it can change the element: `onPress` gives a text
 * the pressable style.
 */
const nothing = () => {};

/** With the attributes of each element in order. */
const html = (page: ReactElement) =>
  renderToStaticMarkup(page).replace(/( [\w-]+="[^"]*")+/g, all =>
    (all.match(/ [\w-]+="[^"]*"/g) ?? []).sort().join(''),
  );

test.each<[string, ({ View, Text }: typeof light) => ReactElement]>([
  ['a plain view', ({ View }) => <View testID="a" nativeID="b" style={[{ marginStart: 4 }, { opacity: 0.5 }]} />],
  ['a name, a state and a role', ({ View }) => <View aria-label="a" aria-busy accessibilityRole="progressbar" />],
  ['a heading', ({ Text }) => <Text role="heading" aria-level={2} children="a" />],
  ['a button that is off', ({ View }) => <View role="button" aria-disabled focusable={false} onClick={nothing} />],
  ['a link to another site', ({ View }) => <View href="/a" hrefAttrs={{ rel: 'nofollow', target: 'blank' }} />],
  ['a link in a text', ({ Text }) => <Text href="/a" hrefAttrs={{ download: 'b', target: '_self' }} children="a" />],
  ['what nobody may press', ({ View }) => <View pointerEvents="none" dataSet={{ ownName: 'a' }} tabIndex={-1} />],
  ['a piece that is watched', ({ View }) => <View onLayout={nothing} onStartShouldSetResponder={nothing} testID="a" />],
  ['a text that can be pressed', ({ Text }) => <Text onPress={nothing} selectable={false} children="a" />],
  ['one line', ({ Text }) => <Text numberOfLines={1} selectable style={{ color: 'red' }} children="a" />],
  ['three lines', ({ Text }) => <Text numberOfLines={3} dir="ltr" children="a" />],
  [
    'texts and views in a text',
    ({ View, Text }) => (
      <Text>
        a<Text style={{ fontWeight: '700' }}>b</Text>
        <View>
          <Text>c</Text>
        </View>
      </Text>
    ),
  ],
])('%s is the same element as the toolkit draws', (_, draw) => {
  const page = html(draw(light));
  expect(page).toBe(html(draw(toolkit)));
  // Two pieces without any styles would agree as well, so a class has to be there.
  expect(page).toContain('class=');
});
