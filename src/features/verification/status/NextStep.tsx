import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { timeForDocuments } from '../timeForDocuments';
import type { LevelItem } from './levels';

/** How long it takes, and what has to be at hand: countries ask for different things. */
function useTimeNeeded({ verifyFor, step }: LevelItem) {
  const country = useCurrentUser()?.doc_country?.toLowerCase() ?? '';
  const provesAccount = useServerEnv('doc_countries_need_bank_proof', []).includes(country);
  if (verifyFor === 'phone') return 'kyc_time_phone';
  if (verifyFor === 'bank') return provesAccount ? 'kyc_time_bank_proof' : 'kyc_time_bank';
  return timeForDocuments(step?.page, country);
}

const titleOf = ({ verifyFor }: LevelItem) => {
  if (verifyFor === 'phone') return 'verify_phone';
  return verifyFor === 'bank' ? 'kyc_verify_bank' : 'verify_document';
};

/** The way to what comes next, how long it takes, and what has to be at hand. */
export function NextStep({ item }: { item: LevelItem }) {
  const stateGo = useStateGo();
  const time = useTimeNeeded(item);
  return (
    <View style={styles.step}>
      <VText type="l4" color="text600" align="center">
        {translate(time)}
      </VText>
      <Button
        fullWidth
        testID="kyc-next-step"
        title={translate(titleOf(item))}
        onPress={() => item.step && stateGo({ type: item.step.page })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: 12 } });
