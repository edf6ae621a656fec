import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getCurrentCountry, getCurrentLocale } from '@/i18n';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { HtmlView } from '@/ui/classic/HtmlView';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { fetchFragment } from './actions';
import { multilingualFragment } from './slice';
import { useFragmentHead } from './useFragmentHead';

/** What the operator has written for this place, in the reader's language. The page is named after it. */
export function MultilingualFragment({ identifier }: { identifier: string }) {
  const dispatch = useDispatch();
  const { loading, errorLoading, ...fragment } = useSelector(multilingualFragment.select);
  // The store may still hold the text of another place.
  const isThis = !loading && fragment.identifier === identifier;
  const load = () =>
    void dispatch(fetchFragment({ identifier, language: getCurrentLocale(), countryCode: getCurrentCountry() }));
  // On phones a page above this one may have asked for its own.
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    if (isInFront) load();
  }, [dispatch, identifier, isInFront]);
  useFragmentHead(isThis && isInFront ? fragment : undefined);
  if (errorLoading) return <LoadFailed message={errorLoading} onReload={load} />;
  if (!isThis) return <Skeleton rows={3} rowHeight={80} />;
  return <HtmlView testID="post-content" htmlString={fragment.body_html ?? ''} />;
}
