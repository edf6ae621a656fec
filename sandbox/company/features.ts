import { explanations } from './explanations';
import { operatorsTexts } from './fragments';
import { partnerNetwork } from './partnerNetwork';
import { publicReviews } from './publicReviews';
import { pageQuestions } from './questions';

export const company = [explanations, partnerNetwork, pageQuestions, operatorsTexts, publicReviews];
