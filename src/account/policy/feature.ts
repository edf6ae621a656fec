/*
 * Runs the policy routine on the slices of the login feature.
 */
import { loginFeature } from '@/account/login/feature';
import type { Feature } from '@/core/store';
import { watchPolicy } from './routine';

export const policyFeature: Feature = { slices: loginFeature.slices, routines: { watchPolicy } };
