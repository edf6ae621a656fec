/*
 * Runs the policy routine together with the slices of the login feature.
 */
import type { Feature } from '@/core/store';
import { loginFeature } from '../login/feature';
import { watchPolicy } from './routine';

export const policyFeature: Feature = { slices: loginFeature.slices, routines: { watchPolicy } };
