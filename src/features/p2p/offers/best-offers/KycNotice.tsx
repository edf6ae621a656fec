/*
 * Tells a user about identity checks before a quick trade. While documents are in review it shows
 * the review note alone; otherwise it asks for verification and adds a button that leads there. It
 * does not decide whether a check is needed, so whoever renders it must do that.
 */
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { isInReview } from '@/features/verification/isInReview';
import { useReviewNote } from '@/features/verification/useReviewNote';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Button } from '@/ui/kit/Button';
import { useGeneration } from '../offer-row/generation';

/** Who has to show who they are before a trade hears of it before they choose an offer. */
export function KycNotice() {
  const isClassic = useGeneration() === 'classic';
  const stateGo = useStateGo();
  const isWaiting = isInReview(useCurrentUser()?.doc_status);
  // Fetched on every render, even when the other text is shown, because a hook may not be called
  // conditionally.
  const inReview = useReviewNote('quick_kyc_in_review');
  const text = isWaiting ? inReview : translate('quick_kyc_required');
  return (
    <View style={styles.notice}>
      {isClassic ? <Alert variant="warning">{text}</Alert> : <AlertSection type="warning">{text}</AlertSection>}
      {!isWaiting && <Button type="light" title={translate('verify')} onPress={() => stateGo({ type: 'root.kyc' })} />}
    </View>
  );
}

const styles = StyleSheet.create({ notice: { gap: 8 } });
