import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VSwitch } from '@/ui/classic/VSwitch';
import { VText } from '@/ui/kit/VText';
import { AskOtpSettingChanges } from './AskOtpSettingChanges';
import { useOtpSwitch } from './useOtpSwitch';

interface Props {
  /** Of the setting, as the server calls it. */
  name: string;
  /** How it stands at the server. */
  isOn: boolean;
  label: string;
  /** What it is good for. */
  reason: ReactNode;
  /** What will be different once it is on, and once it is off. */
  explanations: { on: string; off: string };
  disabled?: boolean;
  testID: string;
}

/** A setting that turns on and off with a code. */
export function OtpSwitchSetting({ name, isOn, label, reason, explanations, disabled, testID }: Props) {
  const { value, isAsking, flip, cancel } = useOtpSwitch(isOn);
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <VText bold>{label}</VText>
        <VText type="l4" color="text600">
          {reason}
        </VText>
      </View>
      <VSwitch
        testID={`${testID}${value ? ' checked' : ''}`}
        accessibilityLabel={label}
        value={value}
        onValueChange={flip}
        disabled={disabled}
      />
      {isAsking && (
        <AskOtpSettingChanges
          toggleValue={value}
          name={name}
          explanation={explanations[value ? 'on' : 'off']}
          onClose={cancel}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1, gap: 2 },
});
