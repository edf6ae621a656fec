/** Space in units of 4 px: "4x" is 16. */
export type SpacingUnit = '0' | `${number}x`;

const SPACING_UNIT = 4;

/** What is no unit takes no space. */
export const pixels = (unit: SpacingUnit | undefined) => (unit ? Number.parseFloat(unit) * SPACING_UNIT || 0 : 0);
