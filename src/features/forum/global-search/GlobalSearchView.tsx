/*
 * Has the results refreshed for the text, then chooses between the result sections and a hint at
 * what can be searched.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { SearchResultSections } from './results/SearchResultSections';
import { isSearchable } from './search';
import { useFreshResults } from './useFreshResults';

/** What was found for a text; before there is one, what can be found. */
export function GlobalSearchView({ searchString }: { searchString: string }) {
  // Called before the choice, and so also for a text that `isSearchable` turns down, because a
  // hook may not depend on a condition.
  useFreshResults(searchString);
  return (
    <View style={styles.box}>
      {isSearchable(searchString) ? (
        <SearchResultSections />
      ) : (
        <VText color="text600">{translate('search_what')}</VText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ box: { gap: 20, backgroundColor: COLORS.gray20 } });
