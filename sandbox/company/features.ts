/*
 * Gathers the features of this folder into one list for whoever sets up the sandbox. A new feature
 * has to be added to the list as well as imported.
 */
import { backgroundImages } from './backgroundImages';
import { countryPages } from './countryPages';
import { explanations } from './explanations';
import { operatorsTexts } from './fragments';
import { partnerNetwork } from './partnerNetwork';
import { partners } from './partners';
import { press } from './press';
import { publicReviews } from './publicReviews';
import { pageQuestions } from './questions';
import { tokenSale } from './tokenSale';

export const company = [
  backgroundImages,
  countryPages,
  explanations,
  partnerNetwork,
  pageQuestions,
  operatorsTexts,
  partners,
  press,
  publicReviews,
  tokenSale,
];
