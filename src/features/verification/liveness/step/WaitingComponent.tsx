import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { Spin } from '@/ui/kit/Spin';
import { VText } from '@/ui/kit/VText';

const ASKS_EVERY = isTestEnv ? 3000 : 30_000;

interface WaitingComponentProps {
  ask(): void;
  /** What is looked at. */
  message?: string;
}

/** Waits for the result of a check, and asks for it now and then. Mostly it comes by itself before. */
export function WaitingComponent({
  ask,
  message = translate('liveness_verification_waiting_message'),
}: WaitingComponentProps) {
  const latest = useRef(ask);
  latest.current = ask;
  useEffect(() => {
    const asking = setInterval(() => latest.current(), ASKS_EVERY);
    return () => clearInterval(asking);
  }, []);
  return (
    <View role="status" style={styles.place}>
      <VText type="l2" align="center">
        {message}
      </VText>
      <Spin size="large" />
    </View>
  );
}

const styles = StyleSheet.create({ place: { alignItems: 'center', gap: 16, paddingVertical: 24 } });
