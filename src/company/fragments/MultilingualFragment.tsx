import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getCurrentCountry, getCurrentLocale } from '@/i18n';
import { HtmlView } from '@/ui/atoms/HtmlView';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { fetchFragment } from './actions';
import { multilingualFragment } from './slice';

/** What the operator has written for this place, in the reader's language. */
export function MultilingualFragment({ identifier }: { identifier: string }) {
  const dispatch = useDispatch();
  const { loading, errorLoading, ...fragment } = useSelector(multilingualFragment.select);
  const load = () =>
    void dispatch(fetchFragment({ identifier, language: getCurrentLocale(), countryCode: getCurrentCountry() }));
  useEffect(load, [identifier]);
  if (errorLoading) return <LoadFailed message={errorLoading} onReload={load} />;
  // The store may still hold the text of another place.
  if (loading || fragment.identifier !== identifier) return <Skeleton rows={3} rowHeight={80} />;
  return <HtmlView testID="post-content" htmlString={fragment.body_html ?? ''} />;
}
