/*
 * Puts the available balance next to buttons for a share of it. It calculates nothing: the balance
 * is shown exactly as it is passed in, and a click goes straight to the parent, which has to turn
 * the percentage into an amount.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { QuickPercentButtons, type QuickPercentButtonsProps } from '@/ui/components/QuickPercentButtons';
import { VText } from '@/ui/kit/VText';

interface Props {
  availableBalance: string;
  onPercentageClicked: QuickPercentButtonsProps['onClick'];
}

export const AvailableBalance = ({ availableBalance, onPercentageClicked }: Props) => (
  <View style={styles.row}>
    <VText>{`${translate('available')}: ${availableBalance}`}</VText>
    <QuickPercentButtons color="primaryA" itemSpacing="md" onClick={onPercentageClicked} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
