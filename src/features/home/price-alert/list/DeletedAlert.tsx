/*
 * Tells which alert was deleted and offers to bring it back. Undo does not revive the old record:
 * it sends the ordinary request to create an alert, filled from the deleted one, and so shares the
 * creating flag with the form's button.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { createPriceAlert } from '../actions';
import { priceText } from '../priceText';
import type { KeptPriceAlert } from '../records';
import { selectCreatingNewPriceAlert } from '../slice';

/** Nobody is asked before an alert is deleted: here it can be had back. */
export function DeletedAlert({ alert }: { alert: KeptPriceAlert }) {
  const dispatch = useDispatch();
  const { active, coin_currency, fiat_currency, price_type, fiat_amount, market_fiat_amount } = alert;
  // Picked field by field, so the old id is not sent along. The market price is the one kept with
  // the alert, not the rate of now.
  const wanted = { coin_currency, fiat_currency, price_type, fiat_amount, market_fiat_amount };
  // The request accepts active only as false. An alert that was on leaves it out; one that was off
  // sends active: false.
  const restore = () => void dispatch(createPriceAlert({ ...wanted, ...(!active && { active: false }) }));
  const pair = `${displayCurrency(coin_currency)}/${displayCurrency(fiat_currency)}`;
  const price = priceText(fiat_amount, fiat_currency, { coinCurrency: coin_currency, unitFormat: 'none' });
  // The status role lets screen readers announce the line when it appears, without moving the
  // focus.
  return (
    <View role="status" style={styles.line}>
      <VText type="l4" color="text600" style={styles.words}>
        {translate('price_alert_deleted', { pair, price })}
      </VText>
      <Button
        type="text"
        size="small"
        loading={useSelector(selectCreatingNewPriceAlert)}
        title={translate('price_alert_undo')}
        onPress={restore}
      />
    </View>
  );
}

/**
 * The words may shrink and wrap, which leaves the button its room on a narrow screen.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  words: { flexShrink: 1 },
});
