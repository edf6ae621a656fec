/**
 * Letters with marks above and below them reach out of our lines. A text that is kept to one line is therefore cut at its
 * sides alone. Loaded with the languages that are written so.
 */
export function showTallLetters() {
  const sheet = (document.getElementById('react-native-stylesheet') as HTMLStyleElement | null)?.sheet;
  if (!sheet) return;
  const classOf = (name: string, value: string) =>
    ([...sheet.cssRules] as CSSStyleRule[]).find(
      ({ style }) => style?.length === 1 && style.getPropertyValue(name) === value,
    )?.selectorText;
  const [cut, oneLine] = [classOf('text-overflow', 'ellipsis'), classOf('white-space', 'nowrap')];
  if (cut && oneLine) sheet.insertRule(`${cut}${oneLine}{overflow:clip visible;min-width:0}`, sheet.cssRules.length);
}
