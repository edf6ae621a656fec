import { explanations } from './explanations';
import { operatorsTexts } from './fragments';
import { partnerNetwork } from './partnerNetwork';
import { pageQuestions } from './questions';

export const company = [explanations, partnerNetwork, pageQuestions, operatorsTexts];
