import { altcoins } from './altcoins';
import { earnRequests } from './earn/requests';
import { investments } from './investments/features';

export const invest = [altcoins, ...investments, earnRequests];
