import { StyleSheet, View } from 'react-native';
import { VSwitch, type VSwitchProps } from '@/ui/classic/VSwitch';
import { VText } from '@/ui/kit/VText';

interface Props extends VSwitchProps {
  label: string;
}

/** A setting that is on or off. While a change is on its way, a spinner stands in for the switch. */
export const SwitchSetting = ({ label, ...look }: Props) => (
  <View style={styles.row}>
    <VText bold style={styles.words}>
      {label}
    </VText>
    <VSwitch {...look} accessibilityLabel={label} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 44 },
  words: { flex: 1 },
});
