/*
 * Draws one alert as a row: the pair, the price with its direction and its worth in USDT, then the
 * switch and the delete icon. It keeps no state of its own. The switch shows the active it is
 * given and reports the wanted value upwards, so it moves for good only when the parent passes the
 * new state down.
 */
import { StyleSheet, View } from 'react-native';
import { getDisplayPairCurrency } from '@/core/amounts';
import { beforeValue, translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { VSwitch } from '@/ui/classic/VSwitch';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import type { PriceType } from '../records';

interface Props {
  active: boolean;
  priceType: PriceType;
  firstAmount: string;
  /**
   * Empty when there is no amount in USDT to show; the text element is drawn all the same.
   */
  secondAmount: string;
  coinCurrency: string;
  fiatCurrency: string;
  /** It is being switched or deleted. */
  isBusy: boolean;
  /**
   * Receives the state the user wants, straight from the switch.
   */
  toggleActivePriceAlert(active: boolean): void;
  deletePriceAlert(): void;
}

/**
 * Partial and keyed by any string, so that a price type without an entry gives undefined and has
 * to be handled.
 */
const DIRECTIONS: Partial<Record<string, { icon: string; textKey: 'price_alert_rises' | 'price_alert_drops' }>> = {
  price_rises_above: { icon: 'price-up', textKey: 'price_alert_rises' },
  price_drops_to: { icon: 'price-down', textKey: 'price_alert_drops' },
};

/**
 * The rest, named alert, holds the two currencies and the two callbacks.
 */
export function PriceAlertItem({ active, priceType, firstAmount, secondAmount, isBusy, ...alert }: Props) {
  // For a type not listed above, the row leaves out the icon and still shows the price.
  const direction = DIRECTIONS[priceType];
  const pair = getDisplayPairCurrency(alert.coinCurrency, alert.fiatCurrency);
  // Spoken for the switch and, after the word for delete, for the icon. Without it the controls of
  // all rows would sound alike. The price is part of it because one pair can have several alerts.
  const name = `${pair}, ${firstAmount}`;
  // While busy the switch is disabled and the icon loses its onClick, so a second request cannot
  // start from this row.
  return (
    <View testID="price-alert-item" style={styles.row}>
      <VText bold style={styles.pair}>
        {pair}
      </VText>
      <View style={styles.prices}>
        <View style={styles.price}>
          {direction && <Icon icon={direction.icon} size={16} accessibilityLabel={translate(direction.textKey)} />}
          <VText align="center" style={styles.amount}>
            {firstAmount}
          </VText>
        </View>
        <VText type="l3" color="muted" align="center" testID="price-alert-item-second-rate">
          {secondAmount}
        </VText>
      </View>
      <View style={styles.controls}>
        <VSwitch
          testID="alert-price-active-switch"
          accessibilityLabel={name}
          value={active}
          disabled={isBusy}
          onValueChange={alert.toggleActivePriceAlert}
        />
        <Icon
          icon="delete"
          size={20}
          accessibilityLabel={`${beforeValue(translate('delete'))}${name}`}
          onClick={isBusy ? undefined : alert.deletePriceAlert}
        />
      </View>
    </View>
  );
}

/**
 * Rows may wrap; the automatic left margin keeps the controls at the right edge even then.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: COLORS.gray200,
  },
  // Prices have many digits: what is left is theirs.
  pair: { flexShrink: 1 },
  prices: { flexGrow: 1, alignItems: 'center' },
  price: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  amount: { flexShrink: 1, fontVariant: ['tabular-nums'] },
  controls: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto', gap: 12 },
});
