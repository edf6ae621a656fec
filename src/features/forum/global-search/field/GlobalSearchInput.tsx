import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useDebounce } from '@/core/hooks';
import { translate } from '@/i18n';
import { SearchInput } from '@/ui/classic/SearchInput';
import { searchFor } from '../search';
import { selectGlobalSearchString } from '../slice';

/** In ms. */
const PAUSE = 300;

/** Searches as soon as somebody stops typing, and right away when they say so. */
export function GlobalSearchInput() {
  const dispatch = useDispatch();
  const searched = useSelector(selectGlobalSearchString);
  const typed = useRef(searched);
  useEffect(() => {
    typed.current = searched; // a link may have brought another text
  }, [searched]);
  const search = () => {
    if (typed.current !== searched) for (const action of searchFor(typed.current)) dispatch(action);
  };
  const searchSoon = useDebounce(search, PAUSE);
  return (
    <SearchInput
      sm
      id="global-search"
      testID="global-search-input"
      placeholder={translate('search_everything')}
      autoFocus={searched === ''}
      controlledValue={searched}
      onChangeText={text => {
        typed.current = text;
        searchSoon();
      }}
      onSubmitEditing={search}
    />
  );
}
