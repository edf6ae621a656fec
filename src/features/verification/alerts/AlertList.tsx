/*
 * Maps the name of each alert to what shows it, and renders the names it is given in their order.
 * Which alerts apply was decided before by alertsFor; here the user record only supplies the facts
 * that an alert needs. The list is loaded on demand, once there is something to show.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import type { CurrentUserRecord } from '@/core/session/records';
import { Container } from '@/ui/base/Container';
import { AccessDeviceAlerts } from '../access-devices';
import { hasDocumentsToSend } from '../hasDocumentsToSend';
import { AccessLimitedAlertMessage } from './AccessLimitedAlertMessage';
import { AccountCoinTransferTemporarilyDisabledAlert } from './AccountCoinTransferTemporarilyDisabledAlert';
import { AccountLockedAlert } from './AccountLockedAlert';
import { AccountSuspendedAlert } from './AccountSuspendedAlert';
import { AuthenticatorRemovalAlert } from './AuthenticatorRemovalAlert';
import type { AlertName } from './alertsFor';
import { DelayedApprovalMessage } from './DelayedApprovalMessage';
import { PhoneWarn } from './PhoneWarn';
import { SuggestTurnOnVpnAccessV2AlertMessage } from './SuggestTurnOnVpnAccessV2AlertMessage';
import { TurnOnAuthyAlertMessage } from './TurnOnAuthyAlertMessage';
import { VerifyDocumentAlert } from './VerifyDocumentAlert';
import { VerifyPhoneAlert } from './VerifyPhoneAlert';

/**
 * Keyed by AlertName, so a name added to that union needs an entry here before the code compiles.
 */
const ALERTS: Record<AlertName, (user: CurrentUserRecord) => ReactNode> = {
  locked: () => <AccountLockedAlert />,
  closing: () => <AccountSuspendedAlert />,
  newDevices: () => <AccessDeviceAlerts />,
  // Without access_needs no step is offered, only the sentence about the limit. Documents count
  // just while the user has some to send: whoever waits for a review gets no link to a page where
  // nothing can be done.
  accessLimited: ({ access_needs = [], ...user }) => (
    <AccessLimitedAlertMessage
      needVerifyDocument={access_needs.includes('documents') && hasDocumentsToSend(user)}
      needVerifyPhone={access_needs.includes('phone')}
      needEnableAuthenticator={access_needs.includes('authenticator')}
    />
  ),
  authenticatorRemoval: () => <AuthenticatorRemovalAlert />,
  transfersStopped: user => <TransfersStopped until={user.coin_transfers_stopped_until} />,
  delayedOperation: user => user.delayed_operation && <DelayedApprovalMessage operation={user.delayed_operation} />,
  addPhone: () => <PhoneWarn />,
  verifyPhone: user => <VerifyPhoneAlert userId={user.id} />,
  verifyDocuments: user => <VerifyDocumentAlert userId={user.id} />,
  allowVpn: () => <SuggestTurnOnVpnAccessV2AlertMessage />,
  authenticator: () => <TurnOnAuthyAlertMessage />,
};

/**
 * A component of its own because it reads the date format with a hook. The functions in ALERTS are
 * called in a loop of changing length, where a hook would break React's fixed order of hooks.
 */
const TransfersStopped = ({ until = 0 }) => (
  <AccountCoinTransferTemporarilyDisabledAlert
    enableScheduledAtTimeStamp={until}
    dateTimeFormat={useServerEnv('date_time_format', 'YYYY/MM/DD HH:mm')}
  />
);

interface Props {
  alerts: AlertName[];
  user: CurrentUserRecord;
  /** They stand above a page, not in it. */
  isAbove: boolean;
}

export function AlertList({ alerts, user, isAbove }: Props) {
  const list = (
    <View style={[styles.alerts, isAbove && styles.above]} testID="account-alerts">
      {alerts.map(name => (
        <View key={name}>{ALERTS[name](user)}</View>
      ))}
    </View>
  );
  return isAbove ? <Container>{list}</Container> : list;
}

const styles = StyleSheet.create({ alerts: { gap: 8, paddingBottom: 12 }, above: { paddingTop: 12 } });
