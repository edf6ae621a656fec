/*
 * Presents one request: the decision first, then the details that were sent, and the picture. The
 * status picks the badge's look, its word and its sentence from one table, so the three cannot
 * disagree. It loads nothing and redraws when the page passes a changed request.
 */
import { StyleSheet, View } from 'react-native';
import { formatDateString } from '@/core/dates';
import { translate } from '@/i18n';
import { VImage } from '@/ui/classic/VImage';
import { Status } from '@/ui/kit/Status';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import type { CrossCountryTradeRequest } from '../records';
import { useCountryName } from '../useCountryName';

/** What was decided, in a word and in a sentence, and what the decision is about. */
export function RequestFacts({ request }: { request: CrossCountryTradeRequest }) {
  const country = useCountryName(request.country_code);
  // The keys must cover each possible status, since the chosen entry is destructured right away.
  // An empty or absent reject reason falls back to the general sentence.
  const decisions = {
    pending: {
      look: 'pending',
      word: translate('cross_country_request_pending'),
      sentence: translate('cross_country_request_pending_text'),
    },
    approved: {
      look: 'completed',
      word: translate('cross_country_request_approved'),
      sentence: translate('cross_country_request_approved_text', { country }),
    },
    rejected: {
      look: 'rejected',
      word: translate('cross_country_request_rejected'),
      sentence: request.reject_reason || translate('cross_country_request_rejected_text'),
    },
  };
  const { look, word, sentence } = decisions[request.status];
  // The document type doubles as a translation key. `!!` turns an empty note into false, so its
  // row is left out and no bare empty string is rendered, which React Native does not allow
  // outside a text element.
  return (
    <>
      <View role="status" style={styles.decision}>
        <Status type={look} size="medium" text={word} />
        <VText type="l2">{sentence}</VText>
      </View>
      <Facts>
        <Fact label={translate('document_type')}>{translate(request.document_type)}</Fact>
        <Fact label={translate('cross_country_request_sent_at')}>{formatDateString(request.created_at)}</Fact>
        {!!request.user_note && <Fact label={translate('note')}>{request.user_note}</Fact>}
      </Facts>
      <View style={styles.picture}>
        <VImage src={request.image_url} alt={translate('document_photo')} hasBorder borderRadius={4} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ decision: { gap: 12 }, picture: { width: 200 } });
