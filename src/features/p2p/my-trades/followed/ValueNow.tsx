/*
 * Draws the present value of a followed trade: a label, the value, a line with the change, and the
 * button beside them. The figures arrive as finished strings, so only the sign, the percent mark
 * and the colour are added here.
 */
import { StyleSheet, View } from 'react-native';
import { inPercent, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { ProfitableButton } from './ProfitableButton';

interface ValueNowProps {
  followedTradeId: number;
  label: 'followed_worth_now' | 'followed_buys_now';
  currentValue: string;
  valueChanged: string;
  percentChanged: string;
  isLosing: boolean;
  onClick(): void;
}

/** What became of something's value, and the way to turn it back. */
export const ValueNow = ({ followedTradeId, label, isLosing, onClick, ...values }: ValueNowProps) => (
  <View style={styles.row}>
    <View style={styles.words}>
      <VText type="l4" color="text500">
        {translate(label)}
      </VText>
      <VText bold>{values.currentValue}</VText>
      <VText type="l4" color={isLosing ? 'red500' : 'green500'} testID="followed-change">
        {[values.valueChanged, inPercent(values.percentChanged)].map(withSign).join(' · ')}
      </VText>
    </View>
    <ProfitableButton followedTradeId={followedTradeId} isLosing={isLosing} onClick={onClick} />
  </View>
);

/**
 * A minus already stands in the text, so only a plus has to be added: "-10.00%" stays as it is,
 * and "0.00%" becomes "+0.00%".
 */
const withSign = (text: string) => (text.startsWith('-') ? text : `+${text}`);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  words: { flexGrow: 1, flexShrink: 1, gap: 2 },
});
