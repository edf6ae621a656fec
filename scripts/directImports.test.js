/**
 * Runs the plugin alone on single statements; names are looked up in the real indexes under `src`,
 * so moving one of these exports changes the expected text.
 */
const { transformSync } = require('@babel/core');
const { join } = require('node:path');
const plugin = require('./directImports');

/**
 * The plugin skips files outside `src`, hence this path; the code comes from the argument, so the
 * file need not exist.
 */
const transform = code =>
  transformSync(code, { plugins: [plugin], configFile: false, filename: join(__dirname, '../src/page.js') }).code;

test('an import from an index names the files behind it, so that a page loads only what it uses', () => {
  expect(transform("import { stateGo, useLocationQuery as useQuery } from '@/navigation';")).toBe(
    [
      'import { stateGo } from "@/core/location/actions";',
      'import { useLocationQuery as useQuery } from "@/navigation/location/hooks";',
    ].join('\n'),
  );
  expect(transform("export { offerPriceFeature, OfferPrice } from '@/features/p2p/offers/offer-price';")).toBe(
    [
      'export { offerPriceFeature } from "@/features/p2p/offers/offer-price/feature";',
      'export { OfferPrice } from "@/features/p2p/offers/offer-price/OfferPrice";',
    ].join('\n'),
  );
  // No index of ours has this name, so the statement stays untouched, down to its single quotes.
  const other = "import { View } from 'react-native';";
  expect(transform(other)).toBe(other);
});

test('a name that the index does not have is said where it stands', () => {
  // Babel adds the file name and a code frame; `toThrow` looks for this text within the message.
  expect(() => transform("import { nowhere } from '@/core/amounts';")).toThrow('@/core/amounts has no nowhere.');
});
