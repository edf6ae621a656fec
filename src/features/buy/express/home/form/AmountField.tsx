/*
 * Draws the input for the amount to be given. Typed text and the Max button both go through
 * enterAmount, and the value shown is read back from the express trade, so the field keeps no copy
 * of its own. The error comes from the parent, while the notes below the field are worked out here
 * from the balance and from what is missing.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { exactly } from '@/core/amounts/decimals';
import { maxSourcePrecision } from '@/features/swap/quote/engines';
import { isOpenForDeposit } from '@/features/wallet/dashboard/networks';
import { inOneText, translate } from '@/i18n';
import { QuickPercentButtons } from '@/ui/classic/QuickPercentButtons';
import { NumberFormatInput } from '@/ui/shared/NumberFormatInput';
import { enterAmount } from '../../actions';
import { inFull } from '../../amounts';
import { useExpressTrade } from '../VantorixExpressContext';
import { CurrencyOfField } from './CurrencyOfField';

interface Props {
  /** What is wrong with the amount. */
  error?: string;
  onSubmit(): void;
}

/** The one thing to type: what is given. */
export function AmountField({ error, onSubmit }: Props) {
  const dispatch = useDispatch();
  const { offerType, sourceCoin, destinationCoin, amount, balance, missing } = useExpressTrade();
  const precision = maxSourcePrecision({ sourceCoin, destinationCoin });
  // Digits beyond the precision are dropped, not rounded up: with 2 places a balance of 1.239
  // gives 1.23, while 1.24 would be more than the wallet holds. Without a balance there is neither
  // note nor Max button; a balance of zero still gets its note, but no button.
  const most = exactly(balance)?.round(precision, 0);
  const notes = [
    most && translate('express_in_wallet', { amount: inFull(most.toFixed(), sourceCoin) }),
    Number(missing) > 0 && isOpenForDeposit(sourceCoin) && translate('express_deposit_rest'),
  ];
  return (
    <NumberFormatInput
      name="express-amount"
      testID="express-amount"
      size="lg"
      label={translate(offerType === 'buy' ? 'express_pay' : 'express_give')}
      value={amount}
      maxPrecision={precision}
      error={error}
      info={inOneText(notes)}
      onChangeText={text => dispatch(enterAmount(text))}
      onSubmitEditing={onSubmit}
      right={
        <View style={styles.side}>
          {most?.gt(0) && (
            <QuickPercentButtons maxOnly color="primaryA" onClick={() => dispatch(enterAmount(most.toFixed()))} />
          )}
          <CurrencyOfField currency={sourceCoin} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ side: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
