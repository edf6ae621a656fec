import { StyleSheet } from 'react-native';
import { formatNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import type { OfferRecord } from '../records';
import { reviewCount } from '../reviewCount';

/** What others say of an offer's owner, in one line; nothing when it isn't known. */
export function Reviews({ offer }: { offer: OfferRecord }) {
  const summary = offer.user_infos?.feedback_summary;
  if (!summary) return null;
  const count = reviewCount(summary);
  return (
    <VText type="l5" color="text500" style={styles.text}>
      {count === 0
        ? translate('noFeedbacks')
        : translate('offer_reviews', { percent: summary.avg, count: formatNumber(count) })}
    </VText>
  );
}

/** A long name gives way. */
const styles = StyleSheet.create({ text: { flexShrink: 0 } });
