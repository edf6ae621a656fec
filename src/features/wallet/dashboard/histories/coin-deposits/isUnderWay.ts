/**
 * Checks a deposit status, by exact spelling, against four unfinished ones.
 */
const underWay = ['pending', 'ready', 'verifying', 'awaiting'];

export const isUnderWay = (status: string) => underWay.includes(status);
