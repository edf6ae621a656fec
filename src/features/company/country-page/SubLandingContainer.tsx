/*
 * Loads the page of the country in the address and shows it, or a failure with a retry, or a
 * skeleton while there is neither. What it shows is looked up by country code, so another
 * country's answer doesn't appear here.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import type { PageProps } from '@/navigation';
import { useKeptArticle } from '@/platform/useKeptArticle';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { useScreenTitle } from '../useScreenTitle';
import { loadSubPageByCountryCode } from './actions';
import { SubLanding } from './SubLanding';
import { sublandingPageSlice } from './slice';

/** The page of the country that the address names. */
export function SubLandingContainer({ match }: Pick<PageProps, 'match'>) {
  const dispatch = useDispatch();
  const countryCode = String(match.params.country);
  // Before anything is stored for this country the empty object stands in, and all four fields are
  // undefined.
  const { page, error, countries, buy_prefixes } = useSelector(sublandingPageSlice.select)[countryCode] ?? {};
  const names = useServerEnv('country_names', {});
  useScreenTitle(names[countryCode] ?? countryCode.toUpperCase());
  // The void makes it return nothing, since React would take a returned value for the effect's
  // cleanup.
  const load = () => void dispatch(loadSubPageByCountryCode({ countryCode }));
  useEffect(load, [dispatch, countryCode]);
  useKeptArticle(!page && !error);
  if (page) return <SubLanding {...{ page, countryCode, countries, buy_prefixes }} />;
  return error ? <LoadFailed message={error} onReload={load} /> : <Skeleton rows={6} rowHeight={96} />;
}
