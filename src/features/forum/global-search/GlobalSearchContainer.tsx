import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { PageProps } from '@/core/location/records';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { isNativeApp } from '@/platform/target';
import { setSearchResultScreen } from './actions';
import { SearchFrame } from './field/SearchFrame';
import { GlobalSearchView } from './GlobalSearchView';
import { AllPostsListing } from './posts/AllPostsListing';
import { isSearchable } from './search';
import { selectGlobalSearchString } from './slice';
import { useTextInAddress } from './useTextInAddress';

const search = { type: 'root.globalSearch' };

/** Looks for coins, swaps and posts; with "viewMoreResults" it shows all posts that were found. */
export function GlobalSearchContainer({ match: { params } }: Pick<PageProps, 'match'>) {
  const searchString = useSelector(selectGlobalSearchString);
  useTextInAddress(params.query);
  if (params.viewMoreResults === 'post' && isSearchable(searchString))
    return (
      <SearchFrame back={search}>
        <AllPostsListing />
      </SearchFrame>
    );
  return (
    <SearchFrame>
      <ForgetsResultScreen />
      <GlobalSearchView searchString={searchString} />
    </SearchFrame>
  );
}

/** Whoever is back at the search, by whichever way, needs no way back to it. */
function ForgetsResultScreen() {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    if (isNativeApp && isInFront) dispatch(setSearchResultScreen(''));
  }, [dispatch, isInFront]);
  return null;
}
