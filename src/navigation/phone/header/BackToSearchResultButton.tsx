import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { stateGo } from '@/core/location/actions';
import type { RootState } from '@/core/store';
import { setSearchResultScreen } from '@/features/forum/global-search/actions';
import type { ResultScreenName } from '@/features/forum/global-search/records';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import type { AnyColor } from '@/ui/base/palette';
import { VView } from '@/ui/base/VView';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Icon } from '@/ui/classic/Icon';
import { Space } from '@/ui/kit/Space';

interface Props {
  /** The screen that holds the arrow. */
  fromScreen: ResultScreenName;
  color?: AnyColor;
}

/** The search keeps in its slice which screen a result opened. */
const selectSearchResultScreen = (state: RootState) =>
  (state.globalSearch as { searchResultScreen?: string } | undefined)?.searchResultScreen;

/** Leads from a page that a search result opened back to the search. */
export const BackToSearchResultButton = withComponentMemo(({ fromScreen, color = 'white' }: Props) => {
  const dispatch = useDispatch();
  if (useSelector(selectSearchResultScreen) !== fromScreen) return null;
  const goBack = () => {
    if (!isNativeApp) return;
    dispatch(stateGo({ type: 'root.globalSearch' }));
    dispatch(setSearchResultScreen(''));
  };
  return (
    <VView flexDirection="row" justifyContent="space-between" alignItems="center" style={styles.place}>
      <Icon
        icon="left-open-big"
        size={20}
        color={color}
        testID="global-search-back"
        accessibilityLabel={translate('back_to_search')}
        onClick={goBack}
      />
      <Space horizontal size="3x" />
    </VView>
  );
}, 'BackToSearchResultButton');

// As far from the edge as the icons of the other buttons, which reach beyond them.
const styles = StyleSheet.create({ place: { paddingLeft: 10 } });
