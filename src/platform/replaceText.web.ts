import type { TextInput } from 'react-native';

/**
 * Puts a new text into a field as if it had been typed, so that the browser can take it back with Ctrl+Z; a text that is
 * set from outside makes it forget all steps. Gives false where a browser can't.
 */
export function replaceText(field: TextInput | null, text: string, selection: { start: number; end: number }) {
  const area = field as unknown as HTMLTextAreaElement | null;
  if (!area) return false;
  const { value } = area;
  let start = 0;
  while (start < value.length && value[start] === text[start]) start += 1;
  let same = 0;
  const most = Math.min(value.length, text.length) - start;
  while (same < most && value.at(-1 - same) === text.at(-1 - same)) same += 1;

  const writing = document.activeElement;
  area.focus();
  area.setSelectionRange(start, value.length - same);
  const isDone = document.execCommand('insertText', false, text.slice(start, text.length - same));
  if (isDone) area.setSelectionRange(selection.start, selection.end);
  // A picture arrives while somebody fills in another field: there they go on.
  if (writing !== area && writing instanceof HTMLElement && writing.matches('input, textarea')) writing.focus();
  return isDone;
}
