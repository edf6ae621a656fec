/*
 * Shows the average rating of one site as a link to its page. The score, 0 to 100, appears twice:
 * `Stars` brings it down to one of three steps, and the line below divides it by 20. A score of 94
 * thus shows five stars next to 94 / 20 = 4.7 out of 5.
 */
import { StyleSheet, View } from 'react-native';
import { formatFixedNumber, formatNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import type { SourceStatistics } from './records';
import { Stars } from './Stars';

const NAMES: Record<string, string> = {
  facebook: 'Facebook',
  cryptocompare: 'CryptoCompare',
  trustpilot: 'Trustpilot',
};
/**
 * Keys with a country, such as `appstore_vn`, all read 'App Store'. Another key that is not in the
 * table is shown as it stands.
 */
const nameOf = (source: string) => NAMES[source] ?? (source.startsWith('appstore') ? 'App Store' : source);

/** How a site rates us. A press opens its page. */
export const SourceReviewItem = ({ source, sourceName }: { source: SourceStatistics; sourceName: string }) => (
  <ExternalLink href={source.company_page_url} variant="base" block testID={`rating-${sourceName}`}>
    <View style={styles.source}>
      <VText type="h5">{nameOf(sourceName)}</VText>
      <Stars score={source.avg_score} size={24} />
      <VText type="h6">{`${formatFixedNumber(source.avg_score / 20, undefined, 1)}/5`}</VText>
      <VText size={14} color="text600" align="center">
        {translate('public_reviews_based_on_number', { number: formatNumber(source.total_items) })}
      </VText>
    </View>
  </ExternalLink>
);

const styles = StyleSheet.create({ source: { alignItems: 'center', gap: 8 } });
