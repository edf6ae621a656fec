import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { VText } from '@/ui/kit/VText';
import type { LivenessVerification } from '../records';
import { WaitingComponent } from './WaitingComponent';

interface CheckStandingProps {
  /** Absent while it is still being handed in. */
  verification?: LivenessVerification | null;
  /** For its result. */
  ask(): void;
}

/** How an outside check stands. Where it could not be finished, the support team finds out why by its key. */
export const CheckStanding = ({ verification, ask }: CheckStandingProps) =>
  verification?.status === 'error' ? (
    <Alert variant="danger">
      <View role="alert" style={styles.words}>
        <VText>{translate('liveness_verification_error_message')}</VText>
        <VText>{verification.identity_access_key}</VText>
      </View>
    </Alert>
  ) : (
    <WaitingComponent ask={ask} />
  );

const styles = StyleSheet.create({ words: { flexShrink: 1, gap: 4 } });
