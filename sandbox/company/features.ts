import { explanations } from './explanations';
import { operatorsTexts } from './fragments';
import { partnerNetwork } from './partnerNetwork';
import { press } from './press';
import { publicReviews } from './publicReviews';
import { pageQuestions } from './questions';

export const company = [explanations, partnerNetwork, pageQuestions, operatorsTexts, press, publicReviews];
