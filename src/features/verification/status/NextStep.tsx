import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import type { LevelItem } from './levels';

const WORDS = {
  phone: { time: 'kyc_time_phone', title: 'verify_phone' },
  bank: { time: 'kyc_time_bank', title: 'kyc_verify_bank' },
} as const;

/** The last documents show an ID beside what its owner has just written. India asks for a tax card, too. */
function wordsForDocuments(page?: string, country?: string) {
  const isIndian = country?.toLowerCase() === 'in' && page !== 'root.verify_ekyc';
  const time = isIndian ? 'kyc_time_documents_india' : 'kyc_time_documents';
  return {
    time: page === 'root.verifyAdvancedDocuments' ? 'kyc_time_full_documents' : time,
    title: 'verify_document',
  } as const;
}

/** The way to what comes next, how long it takes, and what has to be at hand. */
export function NextStep({ item: { verifyFor, step } }: { item: LevelItem }) {
  const stateGo = useStateGo();
  const country = useCurrentUser()?.doc_country;
  const { time, title } =
    verifyFor === 'phone' || verifyFor === 'bank' ? WORDS[verifyFor] : wordsForDocuments(step?.page, country);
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
