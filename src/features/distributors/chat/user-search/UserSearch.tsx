/*
 * Lets the user search for a distributor by name and open a chat with the one they choose. The
 * typed text is trimmed and held back by a pause, then kept here as the searched text and sent off
 * as an action. The names come back through the store, and pressing one navigates to the chat, so
 * the address decides which name is marked as selected.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDebounce } from '@/core/hooks';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { LISTBOX } from '@/ui/base/menu/listbox';
import { Item } from '@/ui/classic/Item';
import { SearchInput } from '@/ui/classic/SearchInput';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { useSearchMlmUsers } from './useSearchMlmUsers';

/** In ms. */
const PAUSE = 200;
/**
 * Of 25 names found the first ten are shown.
 */
const MOST = 10;
/**
 * The id of the list, which the input names as the element it controls.
 */
const FOUND = 'found-distributors';

/** Finds somebody to write to as soon as one stops typing. */
export function UserSearch() {
  const stateGo = useStateGo();
  // The name in the address is called open here, as the names found use mlmUsername further down.
  const { mlmUsername: open, mlmUsernames, searchMlmUsers, loading, error } = useSearchMlmUsers();
  // The text after the pause, not the one being typed, so messages and results belong to a search
  // that was really made.
  const [searched, setSearched] = useState('');
  const search = useDebounce((searchString: string) => {
    setSearched(searchString);
    // An emptied field sends no request. The names of the last search stay in the store, but
    // without a searched text they are not shown.
    if (searchString) searchMlmUsers({ searchString });
  }, PAUSE);
  // Says that nobody was found only once an answer has come: while it is loading or after an
  // error, an empty list proves nothing.
  const isNobody = searched && !loading && !error && mlmUsernames.length === 0;
  return (
    <View style={styles.search}>
      <SearchInput
        sm
        id="username-search-input"
        testID="username-search-input"
        controls={FOUND}
        placeholder={translate('search_user')}
        onChangeText={text => search(text.trim())}
      />
      {isNobody && (
        <View role="status">
          <VText type="l4" color="text500">
            {translate('search_user_nobody')}
          </VText>
        </View>
      )}
      {searched && mlmUsernames.length > 0 && (
        <View id={FOUND} role={LISTBOX} aria-label={translate('ui_choices')} style={styles.found}>
          {mlmUsernames.slice(0, MOST).map(mlmUsername => (
            <Item
              key={mlmUsername}
              role="option"
              selected={mlmUsername === open}
              label={mlmUsername}
              onClick={() => stateGo({ type: 'root.chatMessages', payload: { mlmUsername } })}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  search: { gap: 8 },
  found: { borderWidth: 1, borderColor: COLORS.gray200, borderRadius: 4, backgroundColor: COLORS.white },
});
