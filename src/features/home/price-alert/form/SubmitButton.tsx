/*
 * Turns the typed price and the current rate into a new alert. The button compares the two to
 * choose the direction, dispatches the request and then follows the store's creating flag, which
 * blocks a second press.
 */
import { useFormikContext } from 'formik';
import { useDispatch, useSelector } from 'react-redux';
import { getDisplayPairCurrency, parseFloatAmount } from '@/core/amounts';
import { sendEventLog } from '@/core/analytics';
import { useUpdate } from '@/core/hooks';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { createPriceAlert } from '../actions';
import {
  selectCreatingNewPriceAlert,
  selectFiatRate,
  selectNewPriceAlertError,
  selectSelectedCoin,
  selectSelectedFiat,
} from '../slice';
import type { PriceAlertValues } from './PriceAlertForm';

export function SubmitButton() {
  const dispatch = useDispatch();
  const { values, setFieldValue } = useFormikContext<PriceAlertValues>();
  const coin_currency = useSelector(selectSelectedCoin);
  const fiat_currency = useSelector(selectSelectedFiat);
  const rate = useSelector(selectFiatRate);
  const creating = useSelector(selectCreatingNewPriceAlert);
  const error = useSelector(selectNewPriceAlertError);
  // Hangs on creating alone: when it falls back to false without an error, the field is emptied.
  useUpdate(() => {
    // What was typed is kept until the alert is there.
    if (!creating && !error) void setFieldValue('fiat_amount', '');
  }, [creating]);

  // An empty field counts as 0, which keeps the button disabled.
  const fiat_amount = parseFloatAmount(values.fiat_amount || '0');
  const market = Number(rate);
  const create = () => {
    // With the market at 60,000, a price of 65,000 waits for a rise and 55,000 for a drop. Equal
    // prices have no direction and do not get here, as the button is disabled for them.
    const price_type = fiat_amount > market ? 'price_rises_above' : 'price_drops_to';
    dispatch(createPriceAlert({ coin_currency, fiat_currency, price_type, fiat_amount, market_fiat_amount: rate }));
    sendEventLog('create_price_alert', { coin_pair: getDisplayPairCurrency(coin_currency, fiat_currency) });
  };
  // Without a known rate no direction can be chosen, so the market must be above zero too. The
  // negated form also disables the button for NaN, which a plain test for <= 0 would let through.
  return (
    <Button
      size="large"
      fullWidth
      takesEnter
      title={translate('price_alert_create')}
      disabled={!(market > 0 && fiat_amount > 0) || creating || fiat_amount === market}
      loading={creating}
      onPress={create}
    />
  );
}
