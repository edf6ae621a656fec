/** The pages that a page bar offers: some around the current one, some at either end, and `undefined` for a gap. */
export function pageNumbers(page: number, pageCount: number, displayRange: number, marginRange: number) {
  const size = 2 * displayRange + 1;
  const first = Math.max(1, Math.min(page - displayRange, pageCount - size + 1));
  const isShown = (number: number) =>
    number <= marginRange || number > pageCount - marginRange || (number >= first && number < first + size);
  const numbers: (number | undefined)[] = [];
  for (let number = 1; number <= pageCount; number++) {
    // A gap for a single page would take as much room as the page.
    if (isShown(number) || (isShown(number - 1) && isShown(number + 1))) numbers.push(number);
    else if (numbers.at(-1) !== undefined) numbers.push(undefined);
  }
  return numbers;
}
