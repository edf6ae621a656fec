import { View } from 'react-native';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { SearchInputPlaceholder } from './GlobalSearchInput';
import { styles } from './styles';

/** Leads from the home page to the search. */
export const HomePageHeaderWithGlobalSearch = withComponentMemo(
  ({ onGoToGlobalSearchPage }: { onGoToGlobalSearchPage: () => void }) => (
    <View style={[styles.navbar_container, styles.home_navbar]}>
      <SearchInputPlaceholder onPress={onGoToGlobalSearchPage} />
    </View>
  ),
  'HomePageHeaderWithGlobalSearch',
);
