import { useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDebounce } from '@/core/hooks';
import { translate } from '@/i18n';
import { isWeb } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { Box } from '@/ui/classic/Box';
import { SearchInput } from '@/ui/classic/SearchInput';
import { VFlashList } from '@/ui/classic/VFlashList';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { calculateSwapOfAllPairs } from './allPairs';
import type { SwapPairOption } from './records';

interface Props {
  isOpened: boolean;
  closeModal(): void;
  onSelectPair(value: string): void;
}

export const PairSelectionDialog = ({ isOpened, closeModal, onSelectPair }: Props) => (
  <BottomSheet ref={useSheet(isOpened)} title={translate('swap_history_search_pair')} height="80%" onClose={closeModal}>
    <PairSelectionView onSelectPair={onSelectPair} />
  </BottomSheet>
);

/** In ms. */
const CALM = 100;

/** What the window keeps for everything but the pairs, and what they need at least. */
const AROUND = 350;
const LEAST = 160;

/** "btc usdt" and "USDT/BTC" find the same pair. */
const matches = ({ value }: SwapPairOption, searched: string) =>
  searched
    .toLowerCase()
    .split(/[^a-z0-9]+/)
    .every(word => value.includes(word));

/** Each opening begins with every pair. */
function PairSelectionView({ onSelectPair }: Pick<Props, 'onSelectPair'>) {
  const pairs = useMemo(calculateSwapOfAllPairs, []);
  const [searchText, setSearchText] = useState('');
  const { height } = useWindowDimensions();
  return (
    <View style={styles.body}>
      <SearchInput sm onChangeText={useDebounce(setSearchText, CALM)} />
      {/* In a browser the sheet is as high as what it holds: it would close over the few pairs that are found. */}
      <View style={isWeb ? { height: Math.max(height - AROUND, LEAST) } : styles.pairs}>
        <VFlashList
          data={pairs.filter(pair => matches(pair, searchText))}
          keyExtractor={({ value }) => value}
          estimatedItemSize={48}
          renderItem={({ item }) => <PairItem pair={item} onSelectPair={onSelectPair} />}
        />
      </View>
    </View>
  );
}

const PairItem = ({ pair: { value, label }, onSelectPair }: { pair: SwapPairOption } & Pick<Props, 'onSelectPair'>) => (
  <Box size="ms" noBorder roundCorners={false} hoverColor="gray-lighter" onClick={() => onSelectPair(value)}>
    {label}
  </Box>
);

const styles = StyleSheet.create({ body: { flex: 1, gap: 12 }, pairs: { flex: 1 } });
