import type { Feature } from '@/core/store';

/** Mining KOVRA: alone, and whom one brought. */
export const miningFeature: Feature = {};
