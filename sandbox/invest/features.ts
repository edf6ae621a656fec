import { altcoins } from './altcoins';

export const invest = [altcoins];
