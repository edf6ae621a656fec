/*
 * Offers two reasons for leaving, the lost phone or the user's own words, and reports the
 * resulting text at each change. Choice and text are held here, and the parent knows only the
 * words. Nothing is reported on mount, so the parent has to start with the phone reason itself.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Radio } from '@/ui/classic/Radio';
import { Input } from '@/ui/kit/Input';
import { VText } from '@/ui/kit/VText';

interface Props {
  /** Told the words that the support team will read. */
  onChange: (reason: string) => void;
  error: ReactNode;
}

export function ReasonForLeaving({ onChange, error }: Props) {
  const [choice, setChoice] = useState<'lost_my_phone' | 'other'>('lost_my_phone');
  // Kept while the phone is chosen, so that going back to 'other' reports the typed words again.
  const [otherText, setOtherText] = useState('');
  const choose = (chosen: typeof choice) => {
    setChoice(chosen);
    // Reads chosen, since choice keeps its old value until the next render. Choosing 'other'
    // before typing reports an empty string, which the parent treats as missing.
    onChange(chosen === 'other' ? otherText : translate('deactivation_reason_phone'));
  };
  return (
    <View style={styles.reasons}>
      <VText type="h6" heading={3}>
        {translate('deactivation_reason_for_leaving')}
      </VText>
      <View role="radiogroup" aria-label={translate('deactivation_reason_for_leaving')}>
        <Radio
          testID="reason-lost-my-phone"
          value="lost_my_phone"
          label={translate('deactivation_reason_phone')}
          selected={choice === 'lost_my_phone'}
          onClick={() => choose('lost_my_phone')}
        />
        <Radio
          testID="reason-other"
          value="other"
          label={translate('deactivation_reason_other')}
          selected={choice === 'other'}
          onClick={() => choose('other')}
        />
      </View>
      <Input
        multiline
        id="reason-other-text"
        accessibilityLabel={translate('deactivation_reason_other')}
        placeholder={translate('deactivation_reason_other_placeholder')}
        value={otherText}
        disabled={choice !== 'other'}
        error={error}
        onChangeText={text => {
          setOtherText(text);
          // Passes text itself on, because otherText is still the one from before this keystroke.
          onChange(text);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ reasons: { gap: 12 } });
