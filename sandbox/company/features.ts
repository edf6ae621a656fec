import { explanations } from './explanations';
import { partnerNetwork } from './partnerNetwork';
import { pageQuestions } from './questions';

export const company = [explanations, partnerNetwork, pageQuestions];
