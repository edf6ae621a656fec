/** The languages the app is written in, in the order in which they are offered. */
export const codes = ['en', 'vi'] as const;
