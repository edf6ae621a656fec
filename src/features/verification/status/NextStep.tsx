import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import type { LevelItem } from './levels';

const WORDS = {
  phone: { time: 'kyc_time_phone', title: 'verify_phone' },
  bank: { time: 'kyc_time_bank', title: 'kyc_verify_bank' },
  documents: { time: 'kyc_time_documents', title: 'verify_document' },
} as const;

/** The way to what comes next, how long it takes, and what has to be at hand. */
export function NextStep({ item: { verifyFor, step } }: { item: LevelItem }) {
  const stateGo = useStateGo();
  const { time, title } = verifyFor === 'phone' || verifyFor === 'bank' ? WORDS[verifyFor] : WORDS.documents;
  return (
    <View style={styles.step}>
      <VText type="l4" color="text600" align="center">
        {translate(time)}
      </VText>
      <Button
        fullWidth
        testID="kyc-next-step"
        title={translate(title)}
        onPress={() => step && stateGo({ type: step.page })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: 12 } });
