import { View } from 'react-native';
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { isInReview } from '@/features/verification/isInReview';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { VText } from '@/ui/kit/VText';
import { useExpressTrade } from '../VantorixExpressContext';
import { TradeQuota } from './TradeQuota';
import { useTradeQuota } from './useTradeQuota';

/** More than the user may trade as long as we don't know who they are. */
export function ExpressKycStep({ onClose }: { onClose(): void }) {
  const stateGo = useStateGo();
  const status = useCurrentUser()?.doc_status ?? 'empty';
  // Whoever is verified, or refused for good, has nothing left to prove.
  const isDecided = status === 'verified' || status === 'permanently_rejected';
  const { worth = 0 } = useExpressTrade();
  const onceVerified = useTradeQuota('verified');
  // Nobody sends documents, or waits for them, to read then that it is still too much.
  const isAlwaysTooMuch = onceVerified !== undefined && worth > Number(onceVerified.daily);
  const isFinal = isDecided || isAlwaysTooMuch;
  const canVerify = !isFinal && !isInReview(status);
  const text = canVerify ? 'express_quota_verify' : isFinal ? 'express_quota_reached' : 'express_quota_waiting';
  return (
    <BottomSheet
      ref={useSheet(true)}
      testID="express-identity"
      title={translate(isFinal ? 'express_quota' : 'qbs_document_verification')}
      animation={!isTestEnv}
      actionButtons={[
        { type: 'light', title: translate('express_change_amount'), onPress: onClose },
        ...(canVerify ? [{ title: translate('verify'), onPress: () => stateGo({ type: 'root.kyc' }) }] : []),
      ]}
      onClose={onClose}
    >
      <View style={{ gap: 12 }}>
        <VText>{translate(text)}</VText>
        <TradeQuota docStatus={status} />
      </View>
    </BottomSheet>
  );
}
