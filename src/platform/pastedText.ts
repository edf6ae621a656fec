/** More letters at once than anybody types. */
const WORD = 8;

/** How many letters at the beginning are the same. */
const sameStart = (a: string, b: string) => {
  let at = 0;
  while (at < a.length && a[at] === b[at]) at += 1;
  return at;
};
const backwards = (text: string) => [...text].reverse().join('');

/** What a field holds after a paste; nothing when it was typed. A phone does not tell: it is seen by how much changed. */
export function pastedText(before: string, after: string): string | undefined {
  const start = sameStart(before, after);
  const end = sameStart(backwards(before.slice(start)), backwards(after.slice(start)));
  return after.length - start - end > WORD ? after : undefined;
}
