/*
 * Shows the score, message and words found in the feedback of a trade record, with a face for the
 * score. Without a score the same layout stays and says that the partner has not rated yet.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { VText } from '@/ui/kit/VText';
import { emoFromScore } from '../model/phase';
import type { TradeRecord } from '../records';

/** What the partner said about the reader. */
export function ReceivedTradeFeedback({ trade, otherUser: user }: { trade?: TradeRecord; otherUser: string }) {
  // A missing trade and a missing or null feedback both end as an empty object, so the three
  // fields are undefined rather than an error. An absent score then becomes 'unrated' in the test
  // id and the translation key, while emoFromScore gets it as it is.
  const { score, message, feedback_content } = trade?.feedback ?? {};
  return (
    <View testID="received-feedback">
      <View testID={score || 'unrated'} style={styles.lines}>
        <VText type="l1" bold>
          {translate('trade_feedback_from', { user })}
        </VText>
        <View style={styles.center}>
          <Icon icon={emoFromScore(score)} size={48} />
        </View>
        <VText type="l2" bold align="center" testID="trade-feedback-score">
          {translate(`trade_feedback_${score || 'unrated'}`)}
        </VText>
        {!score && <VText align="center">{translate('trade_feedback_not_yet_rated', { user })}</VText>}
        {message ? <VText>{message}</VText> : null}
        {feedback_content ? <VText>{feedback_content}</VText> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ lines: { gap: 12 }, center: { alignItems: 'center' } });
