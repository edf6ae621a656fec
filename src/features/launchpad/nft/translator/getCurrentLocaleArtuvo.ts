import { getCurrentLocale } from '@/i18n';
import { ARTUVO_SUPPORTED_LOCALES } from '../constants';
import type { NftLocale } from '../records';

/** The language of projects and their pictures: English for whoever reads none of theirs. */
export const getCurrentLocaleArtuvo = (): NftLocale =>
  ARTUVO_SUPPORTED_LOCALES.find(locale => locale === getCurrentLocale()) ?? 'en';
