/** Whether two values that came as JSON say the same. */
export function isSameData(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  if (Array.isArray(one) !== Array.isArray(other)) return false;
  const fields = Object.keys(one) as (keyof typeof one)[];
  return (
    fields.length === Object.keys(other).length &&
    fields.every(field => field in other && isSameData(one[field], other[field]))
  );
}
