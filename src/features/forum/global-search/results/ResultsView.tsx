import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { ResultsSection } from './ResultsSection';

const FIRST = 5;
const MORE = 10;

interface Props {
  title: string;
  note?: string;
  matchedCoins: string[];
  CoinItem: ComponentType<{ coin: string }>;
}

/** The coins that were found, the best of them first. */
export function ResultsView({ title, note, matchedCoins, CoinItem }: Props) {
  const [count, setCount] = useState(FIRST);
  // The same coins come again with fresh prices; only others begin a new list.
  useEffect(() => setCount(FIRST), [matchedCoins.join()]);
  const hasMore = count < matchedCoins.length;
  return (
    <ResultsSection
      title={title}
      note={note}
      showViewMore={matchedCoins.length > FIRST}
      viewMore={translate(hasMore ? 'show_more' : 'show_less')}
      onToggleViewMore={() => setCount(hasMore ? count + MORE : FIRST)}
    >
      <View style={styles.list}>
        {matchedCoins.slice(0, count).map(coin => (
          <CoinItem key={coin} coin={coin} />
        ))}
      </View>
    </ResultsSection>
  );
}

const styles = StyleSheet.create({ list: { gap: 4 } });
