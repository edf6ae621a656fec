import { OPERATOR } from './records';

/** As whom the reader knows them. */
export const friendName = (username: string) => (username === OPERATOR ? 'Vantorix Admin' : username);
