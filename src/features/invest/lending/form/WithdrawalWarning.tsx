/*
 * Frames a message in an orange-edged yellow panel. The caller decides when it appears: for
 * withdrawals while a loan is open.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

export const WithdrawalWarning = ({ message }: { message: string }) => (
  <View testID="lending-withdraw-fund-warning" style={styles.panel}>
    <VText>{message}</VText>
  </View>
);

const styles = StyleSheet.create({
  panel: {
    padding: 12,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: COLORS.orange200,
    backgroundColor: COLORS.yellow50,
  },
});
