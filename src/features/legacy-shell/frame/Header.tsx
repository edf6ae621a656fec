import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getSrefPayload } from '@/core/location/stateReference';
import { textOn } from '../core/colors';
import { useMainColor } from '../core/hooks';
import { selectWebViewState } from '../core/selectors';
import { GlobalSearchPageHeader, HomePageHeaderWithGlobalSearch } from './search';

/** The front door: "/", "/home" and "/home/vn". */
const isHomePage = (address: string | null) => /^https?:\/\/[^/]+\/?(home(\/[^/?#]+)?\/?)?([?#]|$)/.test(address ?? '');

/** Above the home page stands the way to the search, once the operator has published it. Pages have a header of their own. */
export function Header() {
  const mainColor = useMainColor();
  const { navigationUri, currentUri, serverEnv, activeSref } = useSelector(selectWebViewState);
  const [isSearching, setSearching] = useState(false);
  // Whoever has opened what was found reads that, and would type into a field above it by mistake.
  useEffect(() => {
    if (activeSref && getSrefPayload(activeSref).type !== 'root.globalSearch') setSearching(false);
  }, [activeSref]);
  if (!serverEnv?.global_search_published) return null;
  if (isSearching) return <GlobalSearchPageHeader backColor={textOn(mainColor)} onBack={() => setSearching(false)} />;
  if (!isHomePage(navigationUri ?? currentUri)) return null;
  return <HomePageHeaderWithGlobalSearch onGoToGlobalSearchPage={() => setSearching(true)} />;
}
