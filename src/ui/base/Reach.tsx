/** Phones know by themselves what lies within a finger's reach: `hitSlop` tells them. */
export const Reach = (_props: { by: number }) => null;
