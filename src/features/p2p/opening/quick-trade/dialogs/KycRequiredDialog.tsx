/*
 * Shows a sheet that either offers the next verification level or explains why nothing can be done
 * at present. useObstacle makes that choice, and its result sets the title, the text and whether
 * there is a button at all. The sheet keeps no state: the parent opens it, and learns of presses
 * through onConfirm and closeModal.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectUserLevel, useCurrentUser } from '@/core/session';
import { isBarred } from '@/features/verification/isBarred';
import { isInReview } from '@/features/verification/isInReview';
import { nextLevel } from '@/features/verification/nextLevel';
import { useReviewNote } from '@/features/verification/useReviewNote';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { AlertSection } from '@/ui/kit/AlertSection';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { Button } from '@/ui/kit/Button';

interface KycRequiredDialogProps {
  isOpened: boolean;
  onConfirm(): void;
  closeModal(): void;
}

/** Why somebody can't trade whom no documents would help now; nothing for who has yet to hand them in. */
function useObstacle() {
  const user = useCurrentUser();
  // Read before the early return, although only the last line uses it, because hooks have to run
  // in the same order at each render.
  const inReview = useReviewNote('offer_documents_in_review');
  // Being barred comes first: whoever is barred while documents are in review reads about the bar.
  if (isBarred(user)) return translate('offer_user_barred');
  return isInReview(user?.doc_status) ? inReview : undefined;
}

/** Asks somebody to show who they are before they trade, or says why they can only wait. */
export function KycRequiredDialog({ isOpened, onConfirm, closeModal }: KycRequiredDialogProps) {
  const obstacle = useObstacle();
  const level = nextLevel(useSelector(selectUserLevel));
  return (
    <BottomSheet
      ref={useSheet(isOpened)}
      testID="modal-dialog-action"
      title={translate(obstacle ? 'trader_documents' : 'ekyc_identity_verification')}
      animation={!isTestEnv}
      onClose={closeModal}
    >
      <View style={styles.body}>
        <AlertSection type="warning" hideCloseBtn hideIcon content={obstacle ?? translate('kyc_required_notice')} />
        {!obstacle && <Button fullWidth title={translate('kyc_level', { level })} onPress={onConfirm} />}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ body: { gap: 16 } });
