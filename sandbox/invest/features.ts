/*
 * Gathers the features for investing in one flat list; the two groups that are lists themselves
 * are spread into it.
 */
import { altcoins } from './altcoins';
import { coinArticles } from './coinArticles';
import { earnRequests } from './earn/requests';
import { fixedLending } from './fixedLending/features';
import { investments } from './investments/features';
import { lending } from './lending';

export const invest = [altcoins, coinArticles, ...investments, earnRequests, lending, ...fixedLending];
