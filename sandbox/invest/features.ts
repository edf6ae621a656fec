import { altcoins } from './altcoins';
import { earnRequests } from './earn/requests';
import { fixedLending } from './fixedLending/features';
import { investments } from './investments/features';
import { lending } from './lending';

export const invest = [altcoins, ...investments, earnRequests, lending, ...fixedLending];
