/*
 * Shows the average rating and number of reviews for each source, in the order of statKeys, with a
 * link to the source's own page.
 */
import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import type { SourceStatistics } from './records';

const NAMES: Record<string, string> = {
  facebook: 'Facebook',
  cryptocompare: 'CryptoCompare',
  trustpilot: 'Trustpilot',
};

/**
 * An exact name wins, then anything that starts with "appstore" counts as the App Store, so
 * "appstore_vn" does too. An unknown source shows its key.
 */
const nameOf = (source: string) => NAMES[source] ?? (source.startsWith('appstore') ? 'App Store' : source);

export interface SourceRatingsProps {
  /**
   * Each key must have an entry in pickedStats: the cast below hides a missing one from the
   * compiler, and taking it apart would throw.
   */
  statKeys: string[];
  pickedStats: Record<string, SourceStatistics>;
}

/** How other sites rate us. Each leads to its page. */
export const SourceRatings = ({ statKeys, pickedStats }: SourceRatingsProps) => (
  <View style={styles.sources}>
    {statKeys.map(source => {
      // The average runs up to 100 and is divided by 20 for a rating out of five: 92 becomes
      // "4.6/5".
      const { avg_score, total_items, company_page_url } = pickedStats[source] as SourceStatistics;
      return (
        <View key={source} testID={`rating-${source}`} style={styles.source}>
          <View>
            <ExternalLink href={company_page_url}>{nameOf(source)}</ExternalLink>
          </View>
          <VText type="h3">{`${(avg_score / 20).toFixed(1)}/5`}</VText>
          <VText type="l4" color="text600">
            {translate('public_reviews_based_on_number', { number: formatNumber(total_items) })}
          </VText>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  sources: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 32 },
  source: { alignItems: 'center', gap: 4 },
});
