/*
 * Draws one row of the form: the field for an amount and, beside it, the button that names the
 * coin and lets another be chosen. The amount itself belongs to the parent: it comes in as a value
 * and goes back through onAmountChange or onMax. The button picks nothing either. It sets a flag
 * in the context that TokenSelectDialogs reads, and the dialog opens there.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { useIsLoggedIn } from '@/core/session';
import { SimpleCoinAmount } from '@/features/wallet/dashboard/amount-input';
import { translate } from '@/i18n';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { useAmmPositionCreate } from './AmmPositionCreateContext';
import type { TokenProps } from './Token';

interface Props extends TokenProps {
  label: string;
  /**
   * False when there is nothing to say. A text also turns on the field's error state, as hasError
   * is taken from it.
   */
  message: string | false;
}

/** The amount, and beside it the coin, which can be another one. */
export function TokenAmountInput({ name, inputName, coin, value, label, message, ...field }: Props) {
  const { maxAmount, maxPrecisions, disabled, onAmountChange, onMax } = field;
  const { setToken0SelectDialogOpened, setToken1SelectDialogOpened } = useAmmPositionCreate();
  const open = name === 'token0' ? setToken0SelectDialogOpened : setToken1SelectDialogOpened;
  const isLoggedIn = useIsLoggedIn();
  return (
    <View style={styles.row}>
      <View testID={`${inputName}-fields`} style={styles.amount}>
        <SimpleCoinAmount
          id={inputName}
          name={inputName}
          inputTestID={inputName}
          size="lg"
          label={label}
          required
          hideCurrency
          value={value}
          coinCurrency={coin}
          disabled={disabled}
          maxPrecisions={maxPrecisions}
          showMaxButton={isLoggedIn && !disabled && maxAmount !== undefined}
          onClickMaxAmount={onMax}
          onChange={({ target }) => {
            // An event that repeats the text already shown is dropped. Otherwise it would reach
            // the parent as if somebody had typed it, also where the amount had been worked out
            // from the other coin.
            if (target.value !== value) onAmountChange(target.value);
          }}
          hasError={!!message}
          message={message || undefined}
        />
      </View>
      <Button
        testID={`select-${name}`}
        type="light"
        accessibilityLabel={`${displayCurrency(coin)}. ${translate('pool_choose_coin')}`}
        title={
          <CoinIconWithText icon={coin} size={24}>
            <VText bold>{displayCurrency(coin)}</VText>
          </CoinIconWithText>
        }
        right={<Icon name="chevron-down" size={16} />}
        onPress={() => open(true)}
        style={styles.coin}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  amount: { flex: 1 },
  // Beside the field, not beside its label.
  coin: { marginTop: 26, minWidth: 140 },
});
