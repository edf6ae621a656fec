import { altcoins } from './altcoins';
import { investments } from './investments/features';

export const invest = [altcoins, ...investments];
