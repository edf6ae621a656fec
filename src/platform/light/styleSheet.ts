/** The page's rules. They stand in groups, of which later ones go before earlier ones. */
const ID = 'react-native-stylesheet';

const FIRST = [
  'html{-webkit-text-size-adjust:100%;-webkit-tap-highlight-color:transparent}',
  'input::-webkit-search-cancel-button,input::-webkit-search-decoration{display:none}',
];

export function createSheet() {
  const element = document.createElement('style');
  element.id = ID;
  document.head.prepend(element);
  const sizes = new Map<number, number>();

  function insert(rule: string, group: number) {
    let place = 0;
    for (const [one, size] of sizes) if (one <= group) place += size;
    try {
      element.sheet?.insertRule(rule, place);
      sizes.set(group, (sizes.get(group) ?? 0) + 1);
    } catch {} // a browser does without what it does not know
  }
  for (const rule of FIRST) insert(rule, 0);
  return { id: ID, insert, getTextContent: () => '' };
}
