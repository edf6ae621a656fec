/*
 * Gathers the Swedish policy components and one short title into a single table. It is typed
 * against the English policies, so keys should change in both languages together.
 */
import type { Translated } from '@/i18n/table';
import type { policies as english } from '../../en/policies';
import { aml } from './aml';
import { api_terms_of_service } from './api';
import { privacy_policy } from './privacy';
import { terms_of_service } from './terms';
import { trading_policy } from './trading';

export const policies: Translated<typeof english> = {
  terms_of_service,
  privacy_policy,
  trading_policy,
  api_terms_of_service,
  aml,
  /** For the head of a phone's screen. */
  aml_title_short: 'AML-policy',
};
