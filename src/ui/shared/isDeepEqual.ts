type Fields = Record<string, unknown>;

/** Whether two objects or arrays hold the same values. A field that is absent equals one that holds nothing. */
export function isDeepEqual(a: unknown, b: unknown): boolean {
  if (a === null || a === undefined || b === null || b === undefined) return a === b;
  const keys = new Set([...Object.keys(a), ...Object.keys(b)]);
  return [...keys].every(key => isSameValue((a as Fields)[key], (b as Fields)[key]));
}

const isSameValue = (a: unknown, b: unknown) =>
  typeof a === 'object' && typeof b === 'object' ? isDeepEqual(a, b) : [a].includes(b);
