import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { CheckBox } from '@/ui/kit/CheckBox';
import { VText } from '@/ui/kit/VText';

/** "missed" when somebody wanted to go on without it. */
export type AgreementState = 'open' | 'given' | 'missed';

interface AgreementProps {
  provider: string;
  state: AgreementState;
  onChange(state: AgreementState): void;
}

/** Who will see the photos is said before any is taken. */
export const Agreement = ({ provider, state, onChange }: AgreementProps) => (
  <View>
    <CheckBox
      testID="agree-to-provider"
      checked={state === 'given'}
      title={translate('ekyc_provider_agreement', { provider })}
      onPress={() => onChange(state === 'given' ? 'open' : 'given')}
    />
    {state === 'missed' && (
      <View role="alert" style={styles.note}>
        <VText type="l4" color="red500">
          {translate('ekyc_provider_agreement_missed')}
        </VText>
      </View>
    )}
  </View>
);

// Below the words, which stand beside the box.
const styles = StyleSheet.create({ note: { paddingLeft: 28 } });
