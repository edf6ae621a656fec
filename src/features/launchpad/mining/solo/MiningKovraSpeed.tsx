/*
 * Draws the hourly mining power beside an icon, with a pressable text below that calls onBoost. It
 * keeps no state: both the number and what a press does come from the parent.
 */
import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

/**
 * An undefined power is written '--', but 0 is a known figure and goes through formatNumber.
 */
interface Props {
  /** Nothing until it is known. */
  soloMiningPowerHourly?: number;
  onBoost(): void;
}

/** How much the user mines in an hour, and the way to more. */
export const MiningKovraSpeed = ({ soloMiningPowerHourly: power, onBoost }: Props) => (
  <View style={styles.row}>
    <Icon name="lightning" size={70} color="primaryA" />
    <View style={styles.words}>
      <VText color="text600">{translate('mining_power')}</VText>
      <VText type="h5">{`${power === undefined ? '--' : formatNumber(power)} KOVRA/${translate('time_format_hour')}`}</VText>
      <VText bold color="primaryA" pressRole="button" onPress={onBoost}>
        {translate('get_boost')}
      </VText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flexShrink: 1, gap: 4 },
});
