/*
 * Shows the list's title beside a search field whose text lives in the store, not in the
 * component. A typed letter is dispatched, the slice filters the list by it, and the new text
 * comes back through the selector into the field.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { SearchInput } from '@/ui/classic/SearchInput';
import { VText } from '@/ui/kit/VText';
import { updateFilterAndSort } from '../actions';
import { altcoinListSlice } from '../slice';
import { ListItemWrapper } from './ListItemWrapper';

/** What the list is, and a field to find a coin in it. */
export function ListSearchInputHeader() {
  // The action carries only the text. The slice then leaves the sort column and its direction as
  // they are, so that searching never reverses the order.
  const dispatch = useDispatch();
  const wanted = useSelector((state: RootState) => altcoinListSlice.select(state).filterCoin);
  return (
    <ListItemWrapper paddingTop={12} paddingBottom={12}>
      <View style={styles.line}>
        <VText heading={2} type="h4" style={styles.title}>
          {translate('swing_coin_list')}
        </VText>
        <View style={styles.field}>
          <SearchInput
            id="searchAltcoin"
            testID="search-altcoin"
            sm
            controlledValue={wanted}
            onChangeText={text => dispatch(updateFilterAndSort({ filterCoin: text }))}
          />
        </View>
      </View>
    </ListItemWrapper>
  );
}

/**
 * The line wraps where the title and the field's 180 pixels don't fit beside each other.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  title: { flexGrow: 2, flexShrink: 1 },
  field: { flexGrow: 1, flexBasis: 180 },
});
