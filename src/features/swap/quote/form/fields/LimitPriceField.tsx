/*
 * Lets the user type a limit price, or take the market's with a link. The form state in the store
 * holds the price, its error and whether it was touched; this component only reads it and
 * dispatches. Typing marks the price as touched and stores it, while the link takes the mark away
 * and asks for the rate to be calculated. `MarketDistance` below reads the same state, so it
 * follows both ways.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { NumberFormat } from '@/ui/classic';
import { VTextInput } from '@/ui/classic/VTextInput';
import { Link } from '@/ui/kit/Link';
import { VText } from '@/ui/kit/VText';
import { SWAP_FORM_LIMIT_PRICE_NAME } from '../../rules/constants';
import {
  setSwapFormInputTouched,
  setSwapFormInputValues,
  swapFormRequestCalcLimitSwapRateAction,
} from '../state/actions';
import { selectSwapFormState } from '../state/selectors';
import { FieldHead } from './FieldHead';
import { MarketDistance } from './MarketDistance';

/** The price that the swap waits for. It begins with the market's. */
export function LimitPriceField() {
  const dispatch = useDispatch();
  const form = useSelector(selectSwapFormState);
  const { baseCoin, counterCoin, coinPricePrecision, inputErrors, inputTouched } = form;
  const useMarketPrice = () => {
    // A price that is not touched shows no error, and `backToSwap` leaves it out of the link that
    // leads back after a login.
    dispatch(setSwapFormInputTouched({ limitPrice: false }));
    dispatch(swapFormRequestCalcLimitSwapRateAction());
  };
  // False until the price is touched, whatever `inputErrors` holds by then.
  const error = inputTouched.limitPrice && inputErrors.limitPrice;
  return (
    <View style={styles.field}>
      <FieldHead label={translate('swap_own_price')}>
        <Link type="l4" onPress={useMarketPrice}>
          {translate('swap_use_market_price')}
        </Link>
      </FieldHead>
      <VTextInput
        size="lg"
        hasError={Boolean(error)}
        message={error}
        support={{
          component: <VText>{`${displayCurrency(counterCoin)}/${displayCurrency(baseCoin)}`}</VText>,
        }}
      >
        <NumberFormat
          name={SWAP_FORM_LIMIT_PRICE_NAME}
          inputTestID={SWAP_FORM_LIMIT_PRICE_NAME}
          accessibilityLabel={translate('swap_own_price')}
          decimalScale={coinPricePrecision}
          value={form.inputValues.limitPrice ?? ''}
          onValueChange={({ value }) => {
            // The mark goes first, so whatever reacts to the new value already finds the price
            // marked as typed.
            dispatch(setSwapFormInputTouched({ limitPrice: true }));
            dispatch(setSwapFormInputValues({ limitPrice: value }));
          }}
        />
      </VTextInput>
      <MarketDistance />
    </View>
  );
}

const styles = StyleSheet.create({ field: { marginTop: 16 } });
