/*
 * Compares small replacements with the package code they stand in for, by running both in a real
 * browser on the same input. Before each test esbuild bundles the pairs into one script, which
 * sets a global `light` in the page. The tests send their input in through `evaluate`, call both
 * halves of a pair there and compare what comes back. Numbers, styles and attributes must be
 * equal; shades of a color may differ by one per channel.
 */
import { buildSync } from 'esbuild';
import { expect, test } from './fixtures';

/** What the website loads in place of parts of packages, and those parts. Only a browser can tell whether they agree. */
const pairs = `
  export { default as colorNumber } from './src/platform/light/colorNumber';
  export { default as heavyColorNumber } from 'react-native-web/node_modules/@react-native/normalize-colors';
  export { default as color } from './src/platform/light/color';
  export { default as heavyColor } from 'color';
  export { default as domProps } from './src/platform/light/domProps';
  export { default as heavyDomProps } from 'react-native-web/dist/modules/createDOMProps';
  export { default as prefixStyles } from './src/platform/light/prefixStyles';
  export { default as heavyPrefixStyles } from 'react-native-web/dist/modules/prefixStyles';
`;

/**
 * Just the calls that the tests make on a color. `alpha` reads the opacity without an argument and
 * gives a new color with one.
 */
interface Color {
  isDark(): boolean;
  isLight(): boolean;
  alpha(): number;
  alpha(opacity: number): Color;
  rgb(): Color;
  fade(ratio: number): Color;
  darken(ratio: number): Color;
  mix(other: Color, share: number): Color;
  hex(): string;
  string(): string;
}
type Style = Record<string, unknown>;
/**
 * Exists in the page, not in the test's own process: outside a function given to `evaluate`, it
 * can serve as a type and nothing more.
 */
declare const light: {
  colorNumber(color: unknown): number | null;
  heavyColorNumber(color: unknown): number | null;
  color(text: string): Color;
  heavyColor(text: string): Color;
  domProps(element: string, props: object): Style;
  heavyDomProps(element: string, props: object): Style;
  prefixStyles(style: Style): Style;
  heavyPrefixStyles(style: Style): Style;
};

// Each test gets a new page, so the script has to be added each time. `write: false` keeps the
// bundle in memory, and `resolveDir` makes the paths in `pairs` start from the directory in which
// the tests are run.
test.beforeEach(async ({ page }) => {
  const { outputFiles } = buildSync({
    stdin: { contents: pairs, resolveDir: '.', loader: 'ts' },
    bundle: true,
    write: false,
    globalName: 'light',
  });
  await page.addScriptTag({ content: outputFiles[0]?.text });
});

test('a color is the same number in every notation', async ({ page }) => {
  // Broken notations, numbers and missing values are in the list as well, because both functions
  // must also agree on what is no color.
  const colors = [
    ...['transparent', 'black', 'white', 'tomato', 'rebeccapurple', 'no color', '', '#1', '#12345'],
    ...['#abc', '#abcd', '#a1B2c3', '#a1b2c380', 'rgb(1, 2, 3)', 'rgba(250,20,3,0.35)', 'rgba(0, 0, 0, 0)'],
    ...['hsl(120, 50%, 40%)', 'hsla(300, 20%, 70%, 0.5)', 0, 0x11223344, 0xffffffff, -1, 1.5, null, undefined],
  ];
  const [ours, theirs] = await page.evaluate(
    all => [all.map(one => light.colorNumber(one)), all.map(one => light.heavyColorNumber(one))],
    colors,
  );
  expect(ours).toEqual(theirs);
});

test('headers and tabs get the same shades of a color', async ({ page }) => {
  const shades = await page.evaluate(() => {
    // Takes the color function as an argument, so that both packages go through the very same
    // steps and the results can be compared by position.
    const shadesOf = (color: typeof light.color, text: string) => [
      color(text).string(),
      color(text).alpha(0.68).rgb().string(),
      color(text).fade(0.85).string(),
      color(text).darken(0.71).string(),
      color(text).mix(color('white'), 0.5).hex(),
      color(text).isDark() ? 'black' : 'white',
      color(text).isLight() ? 'black' : 'white',
      `rgba(0, 0, 0, ${color(text).alpha()})`,
    ];
    // Splits a color into red, green, blue and opacity, each from 0 to 255. "#0a7" is the number
    // 0x00aa77ff and gives [0, 170, 119, 255]. Comparing these instead of the texts lets "#fff"
    // and "rgb(255, 255, 255)" count as the same.
    const channels = (shade: string) => {
      const number = light.heavyColorNumber(shade) ?? Number.NaN;
      return [24, 16, 8, 0].map(bits => (number >>> bits) & 255);
    };
    return ['#8442A6', '#fff', 'black', '#777', 'tomato', '#0a7', 'rgb(255, 240, 180)'].flatMap(text => {
      const theirs = shadesOf(light.heavyColor, text);
      // The distance is the largest difference in any of the four channels: [0, 170, 119, 255]
      // against [0, 171, 119, 255] is 1, which still passes. The text beside it is there to be
      // read when a shade fails.
      return shadesOf(light.color, text).map((shade, at) => ({
        shade: `${text}, ${at}: ${shade}, not ${theirs[at]}`,
        distance: Math.max(
          ...channels(shade).map((value, i) => Math.abs(value - (channels(theirs[at] ?? '')[i] ?? 0))),
        ),
      }));
    });
  });
  // The package rounds on the way, and comes out beside the color by one.
  expect(shades.filter(({ distance }) => !(distance <= 1))).toEqual([]);
});

test('a style means the same to the browser', async ({ page }) => {
  const styles = [
    { userSelect: 'none', appearance: 'none', backdropFilter: 'blur(4px)', hyphens: 'auto', filter: 'blur(1px)' },
    { position: 'sticky', width: 'fit-content', height: 'max-content', marginInlineStart: '4px', tabSize: '4' },
    { transitionProperty: 'transform, opacity', transitionDuration: '0.2s', clipPath: 'circle(40%)', columnCount: '2' },
    { textDecorationLine: 'underline', textDecorationStyle: 'dotted', display: 'flex', boxShadow: '0px 1px 2px red' },
  ];
  const [ours, theirs] = await page.evaluate(all => {
    // Lets the browser judge: what it doesn't understand never reaches `element.style`, so two
    // different objects are equal if the same declarations remain. Sorting takes the order of the
    // properties out of the comparison.
    const read = (style: Style) => {
      const element = document.createElement('div');
      // A prefixed style may hold a list of values for one name. They are set in turn, and the
      // last one that the browser accepts stays; `[values].flat()` makes a single value a list of
      // one.
      for (const [name, values] of Object.entries(style))
        for (const value of [values].flat()) Object.assign(element.style, { [name]: value });
      return [...element.style].sort().map(name => `${name}: ${element.style.getPropertyValue(name)}`);
    };
    return [all.map(one => read(light.prefixStyles(one))), all.map(one => read(light.heavyPrefixStyles(one)))];
  }, styles);
  expect(ours).toEqual(theirs);
  // Safari knows this one by its own name alone.
  expect(await page.evaluate(() => light.prefixStyles({ userSelect: 'none' }))).toHaveProperty(
    'WebkitUserSelect',
    'none',
  );
});

test('an element gets the same attributes', async ({ page }) => {
  // Several entries give old and new names for the same thing, such as `aria-label` beside
  // `accessibilityLabel`, so that it also shows which of them wins.
  const props = [
    {},
    { 'aria-label': 'Price', accessibilityLabel: 'Older', role: 'button', testID: 'price', id: 'a', nativeID: 'b' },
    {
      accessibilityLabel: 'Older',
      accessibilityRole: 'header',
      'aria-level': 2,
      nativeID: 'b',
      href: '/btc',
      rel: 'x',
    },
    {
      accessibilityColumnCount: 3,
      accessibilityLiveRegion: 'none',
      accessibilityPosInSet: 1,
      accessibilityValueMax: 9,
    },
    { 'aria-labelledby': ['a', 'b'], 'aria-controls': 'c', 'aria-hidden': false, accessibilityHidden: true },
    { 'aria-disabled': true, focusable: true, role: 'none', dataSet: { firstOffer: 1, none: null } },
    { accessibilityDisabled: true, 'aria-readonly': true, accessibilityRequired: true, tabIndex: 0 },
    { 'aria-disabled': false, focusable: false, role: 'switch', 'aria-checked': 'mixed', pointerEvents: 'box-none' },
    { accessibilityRole: 'summary', tabIndex: '-1', 'aria-busy': null, accessibilityBusy: true, type: 'submit' },
    { accessibilityRole: 'text', focusable: true, style: [{ color: 'red' }, [{ margin: 4 }, null]], lang: 'vi' },
  ];
  const [ours, theirs] = await page.evaluate(all => {
    const elements = ['div', 'a', 'button', 'input', 'form'];
    // Every set of props is tried on every element, 5 times 10 results for each function, since
    // attributes can depend on the element.
    const read = (make: typeof light.domProps) => elements.map(one => all.map(some => make(one, some)));
    return [read(light.domProps), read(light.heavyDomProps)];
  }, props);
  // `toEqual` treats an attribute that is undefined like one that is left out.
  expect(ours).toEqual(theirs);
});
