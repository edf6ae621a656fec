/*
 * Keeps one entry per country code, so that several country pages can be held side by side. A
 * request, its answer and its failure each merge into the entry of their own country and leave the
 * others alone.
 */
import { defineSlice } from '@/core/store';
import { loadSubPageByCountryCode, loadSubPageByCountryCodeError, loadSubPageByCountryCodeSuccess } from './actions';
import type { CountryPageAnswer } from './records';

interface CountryEntry extends Partial<Omit<CountryPageAnswer, 'page'>> {
  countryCode: string;
  loading: boolean;
  error: string | null;
  /**
   * Undefined until a first answer, null after a failure.
   */
  page?: CountryPageAnswer['page'] | null;
}

type Pages = Partial<Record<string, CountryEntry>>;
/**
 * Copies rather than changes, and fields that the new entry doesn't name survive: a reload keeps
 * the old page while `loading` is true.
 */
const withEntry = (pages: Pages, entry: CountryEntry): Pages => ({
  ...pages,
  [entry.countryCode]: { ...pages[entry.countryCode], ...entry },
});

/** By country. */
export const sublandingPageSlice = defineSlice({
  key: 'sublandingPage',
  initial: {} as Pages,
  on: on => {
    on(loadSubPageByCountryCode, (pages, { countryCode }) =>
      withEntry(pages, { countryCode, loading: true, error: null }),
    );
    on(loadSubPageByCountryCodeSuccess, (pages, answer) =>
      withEntry(pages, { loading: false, error: null, ...answer }),
    );
    on(loadSubPageByCountryCodeError, (pages, { countryCode, error }) =>
      withEntry(pages, { countryCode, loading: false, page: null, error }),
    );
  },
});
