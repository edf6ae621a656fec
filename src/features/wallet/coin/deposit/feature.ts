/*
 * Joins the address slice and its routine, which index.ts adds before the screen is shown.
 */
import type { Feature } from '@/core/store';
import { watchDepositAddress } from './routine';
import { depositAddress } from './slice';

export const depositAddressFeature: Feature = { slices: [depositAddress], routines: { watchDepositAddress } };
