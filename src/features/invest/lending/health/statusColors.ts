/** How much of the limit is used, in a color: for the word as for the picture. */
export const statusColors = { success: 'green500', warning: 'yellow500', danger: 'red500', gray: 'text600' } as const;
