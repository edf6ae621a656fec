/** Each user always reads the same of the four texts. */
export const messageIndex = (userId = 0) => (userId % 4) as 0 | 1 | 2 | 3;
