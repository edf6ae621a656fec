import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/classic/Icon';
import { VText } from '@/ui/kit/VText';

/** In groups of four it is compared with what the bank's app shows. */
const inGroups = (number: string) => number.replace(/(\w{4})(?=\w)/g, '$1 ');

export const AccountNumber = ({ number, isCertified }: { number: string; isCertified: boolean }) => (
  <View style={styles.line}>
    {isCertified && <Icon icon="shield-white-check" size={20} />}
    <VText bold>{inGroups(number)}</VText>
  </View>
);

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
