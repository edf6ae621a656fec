/*
 * Measures how much changed between two texts: the second case keeps 3 letters of 22, and the 19
 * new ones are over the limit of 8.
 */
import { pastedText } from './pastedText';

test.each([
  ['an address into an empty field', '', 'bc1qar0srrr7', true],
  ['over another of the same length', 'bc1qar0srrr7xfkvy5l643', 'bc1p5cyxnuxmeuwuvkwfem', true],
  ['a letter', 'bc1qar0srrr7', 'bc1qar0srrr7x', false],
  ['a letter less in the middle', 'bc1qar0srrr7xfkvy5l643', 'bc1qar0srr7xfkvy5l643', false],
  ['nothing left', 'bc1qar0srrr7xfkvy5l643', '', false],
])('%s', (_, before, after, isPaste) => expect(pastedText(before, after)).toBe(isPaste ? after : undefined));
