/** A level as people read it: between the first and the second lies "1B". */
export const levelCode = (level = 0) => (level > 1 && level < 2 ? '1B' : String(Math.floor(level)));
