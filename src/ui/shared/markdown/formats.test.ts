/*
 * Runs format buttons against a small editor held in a variable and compares the new text with the
 * part left selected.
 */
import { type EditorState, FORMATS } from './formats';

const press = (key: string, text: string, start: number, end = start) => {
  let state: EditorState = { text, selection: { start, end } };
  const item = FORMATS.find(one => one.key === key);
  item?.onPress({ getState: () => state, setState: next => (state = next), item });
  return { text: state.text, selected: state.text.slice(state.selection.start, state.selection.end) };
};

// For "I" the caret stands at 3 without a selection: both marks go in, and the caret ends at 4,
// between them.
test.each([
  ['B', 'Pay only here', 4, 8, 'Pay **only** here', 'only'],
  ['I', 'Pay', 3, 3, 'Pay**', ''],
  ['Link', 'see here', 4, 8, 'see [here](https://)', 'https://'],
  ['Quote', 'he said\nno', 8, 10, 'he said\n>no', 'no'],
  ['Quote', 'he said no', 8, 10, 'he said \n>no', 'no'],
])('%s in "%s"', (key, text, start, end, expected, selected) => {
  expect(press(key, text, start, end)).toEqual({ text: expected, selected });
});
