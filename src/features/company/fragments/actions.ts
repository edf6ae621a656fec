/*
 * Defines the request for a text and its two outcomes. They share one prefix, so `FETCH_FRAGMENT`
 * becomes `vantorix/shared/multilingual-fragment/FETCH_FRAGMENT`.
 */
import { action } from '@/core/store/action';
import type { FragmentRecord } from './records';

const type = (name: string) => `vantorix/shared/multilingual-fragment/${name}`;

export const fetchFragment = action<{ identifier: string; language: string; countryCode: string }>(
  type('FETCH_FRAGMENT'),
);
export const fetchFragmentSuccess = action<FragmentRecord>(type('FETCH_FRAGMENT_SUCCESS'));
export const fetchFragmentError = action<{ error: string }>(type('FETCH_FRAGMENT_ERROR'));
