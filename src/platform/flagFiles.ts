/** Browsers only: the address of each flag's picture. */
const files = require.context('../../node_modules/country-flag-icons/3x2', false, /\.svg$/);
const paths = new Set(files.keys());

export function flagFile(country: string): string | undefined {
  const path = `./${country.toUpperCase()}.svg`;
  return paths.has(path) ? (files(path) as { uri: string }).uri : undefined;
}
