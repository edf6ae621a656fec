/*
 * Registers the saga that opens confirmed investments as a store routine.
 */
import type { Feature } from '@/core/store';
import { watchInvestmentCreateProceed } from './routine';

export const investmentCreateProceedFeature: Feature = { routines: { watchInvestmentCreateProceed } };
