/** A code in capitals; an absent one gives an empty text. */
export const toUpperCase = (code: string | null | undefined) => (code ?? '').toUpperCase();
export const toLowerCase = (code: string | null | undefined) => (code ?? '').toLowerCase();

/** One text from an address's query value, which may come as a list: `?tag=a&tag=b` reads as "a,b". */
export const forceString = (value: unknown) => (value === null || value === undefined ? '' : String(value));

/** The first `length` characters. Counted as people see them, so that no emoji is cut in half. */
export const truncateString = (text: string | null | undefined, length: number) =>
  [...(text ?? '')].slice(0, length).join('');
