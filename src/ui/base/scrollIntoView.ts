/** The phone's screens begin at their top. */
export const scrollIntoView = (_element: unknown) => {};
