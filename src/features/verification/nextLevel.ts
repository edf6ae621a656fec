/** The name of the level that comes next: between the first and the second lies "1B". */
export const nextLevel = (level = 0) => (level === 1 ? '1B' : String(Math.floor(level) + 1));
