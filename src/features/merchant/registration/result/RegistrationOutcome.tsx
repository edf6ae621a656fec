/*
 * Tells the user how the registration stands and offers the step that follows from it. The status
 * decides on the lozenge's look, the texts and the button; a reason is added when there is one and
 * the request was rejected.
 */
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import type { MerchantRegistrationRequest } from '../records';

/**
 * A further status needs an entry here and in nextSteps, and two texts besides, because their keys
 * are built from it.
 */
const looks = { pending: 'warning-light', approved: 'success-light', rejected: 'danger-light' } as const;

/** Where a registration leads from here. */
const nextSteps = {
  pending: undefined,
  approved: {
    title: 'merchant_open_dashboard',
    page: { type: 'root.merchantDashboard', payload: { category: 'payment' } },
  },
  rejected: { title: 'merchant_register_again', page: { type: 'root.merchantRegistrationRequestCreate' } },
} as const;

export function RegistrationOutcome({ request: { status, reject_reason } }: { request: MerchantRegistrationRequest }) {
  const stateGo = useStateGo();
  // It is undefined while the request is pending, so no button is shown until there is a decision.
  const next = nextSteps[status];
  return (
    <View role="status" style={styles.outcome}>
      <Lozenge variant={looks[status]}>{translate(`status_${status}`)}</Lozenge>
      <VText type="l2">{translate(`merchant_registration_${status}`)}</VText>
      {status === 'rejected' && reject_reason && <VText bold>{reject_reason}</VText>}
      {next && <Button title={translate(next.title)} onPress={() => stateGo(next.page)} />}
    </View>
  );
}

const styles = StyleSheet.create({ outcome: { gap: 12 } });
