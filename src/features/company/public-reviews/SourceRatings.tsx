/*
 * Places one rating per site in a centred row that wraps, in the order of `statKeys`.
 */
import { StyleSheet, View } from 'react-native';
import type { SourceStatistics } from './records';
import { SourceReviewItem } from './SourceReviewItem';

export interface SourceRatingsProps {
  /**
   * Each key has to exist in `pickedStats`: the lookup is cast, so the compiler does not notice a
   * missing one.
   */
  statKeys: string[];
  pickedStats: Record<string, SourceStatistics>;
}

/** How other sites rate us. */
export const SourceRatings = ({ statKeys, pickedStats }: SourceRatingsProps) => (
  <View style={styles.sources}>
    {statKeys.map(name => (
      <SourceReviewItem key={name} sourceName={name} source={pickedStats[name] as SourceStatistics} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  sources: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 32 },
});
