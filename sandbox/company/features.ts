import { explanations } from './explanations';
import { partnerNetwork } from './partnerNetwork';

export const company = [explanations, partnerNetwork];
