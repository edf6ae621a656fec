/*
 * Tells a user what stands between them and more as an ambassador, and opens the dialog that
 * explains it. The level decides which hint can appear: below 2 the one about documents, from 2 on
 * the one about referrals, so the two never show together. Whether the dialog is open is kept here
 * and handed down to it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CurrentUserRecord } from '@/core/session/records';
import { hasDocumentsToSend } from '@/features/verification/hasDocumentsToSend';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { KovraAmbassadorInfoDialog } from './KovraAmbassadorInfoDialog';

interface Props {
  currentUser: CurrentUserRecord;
  /**
   * Left out, it counts as 0, and the hint about referrals stays away.
   */
  kycReferralsNeed?: number;
}

/** Ambassadors have proved who they are. */
const AMBASSADOR_LEVEL = 2;

/** What is still missing for the next level of ambassadors. */
export function KovraExtraInfo({ currentUser, kycReferralsNeed = 0 }: Props) {
  const [isOpen, setOpen] = useState(false);
  // A record without a level counts as 0 and so as not verified; level 2 itself is enough.
  const isVerified = (currentUser.level ?? 0) >= AMBASSADOR_LEVEL;
  return (
    <View testID="kovra-ambassador" style={styles.part}>
      {!isVerified && hasDocumentsToSend(currentUser) && <VText>{translate('ambassador_need_kyc_lv2')}</VText>}
      {isVerified && kycReferralsNeed > 0 && (
        <VText>{translate('ambassador_need_referrals_up_level', { kycReferralsNeed })}</VText>
      )}
      <VText bold color="primaryA" pressRole="button" onPress={() => setOpen(true)}>
        {translate('ambassador_what')}
      </VText>
      <KovraAmbassadorInfoDialog isOpened={isOpen} onClose={() => setOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({ part: { gap: 8 } });
