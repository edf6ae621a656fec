/*
 * Sets an amount input beside a button that shows its coin, for the paying and the receiving side
 * alike. It keeps no state: typed text leaves through `onValueChange` and a press on the coin
 * through `onClick`, and new values come back as props.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Amount } from '@/core/amounts';
import { SimpleCoinAmount } from '@/features/wallet/dashboard/amount-input';
import { beforeValue, translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { CoinIcon } from '@/ui/kit/CoinIcon';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

/**
 * What `SwapCoinFields` does not take out by name is spread into `SimpleCoinAmount`, so a member
 * added here reaches the input unless it is picked out first.
 */
interface SwapCoinFieldsProps {
  /** What the amount is for, in words. */
  label: string;
  value?: Amount;
  /**
   * Also the input's test ID and, with "-coin" behind it, the button's, so the two sides of the
   * form need different ones.
   */
  inputID: string;
  inputName: string;
  coinCurrency: string;
  coinCurrencyName: string;
  maxPrecisions?: number;
  /**
   * The receiving side leaves this out, as no balance limits what one gets.
   */
  showMaxButton?: boolean;
  onClickMaxAmount?: () => void;
  errorMessage?: string;
  /**
   * Not the same as having an `errorMessage`: `useTypedAmount` gives the message at once, but sets
   * this only when the field was touched.
   */
  hasError?: boolean;
  onValueChange(text: string): void;
  onFocus?: () => void;
  onBlur?: () => void;
  onSubmitEditing?: () => void;
  /** Another coin is wanted. */
  onClick(): void;
}

/** An amount with the coin that it is of: both can be changed. */
export const SwapCoinFields = ({
  label,
  inputID,
  inputName,
  coinCurrency,
  coinCurrencyName,
  errorMessage,
  onValueChange,
  onClick,
  ...amount
}: SwapCoinFieldsProps) => (
  <View style={styles.line}>
    <View style={styles.amount}>
      <SimpleCoinAmount
        {...amount}
        accessibilityLabel={label}
        size="lg"
        id={inputID}
        name={inputName}
        inputTestID={inputID}
        coinCurrency={coinCurrency}
        hideCurrency
        required
        message={errorMessage}
        onChange={({ target }) => onValueChange(String(target.value))}
      />
    </View>
    <CoinButton {...{ label, inputID, coinCurrency, coinCurrencyName, onClick }} />
  </View>
);

/**
 * `memo` compares these five props by identity. The amount is not among them, so typing leaves the
 * button alone, provided that the parent passes the same `onClick` function each time.
 */
type CoinButtonProps = Pick<SwapCoinFieldsProps, 'label' | 'inputID' | 'coinCurrency' | 'coinCurrencyName' | 'onClick'>;

/** It stays as it is while amounts come and go. */
const CoinButton = memo(({ label, inputID, coinCurrency, coinCurrencyName, onClick }: CoinButtonProps) => (
  <Pressable
    testID={`${inputID}-coin`}
    role="button"
    aria-label={`${beforeValue(label)}${coinCurrencyName}. ${translate('swap_other_coin')}`}
    onPress={onClick}
    style={styles.coin}
  >
    <CoinIcon coin={coinCurrency} />
    <VText bold numberOfLines={1} style={styles.code}>
      {coinCurrencyName}
    </VText>
    <Icon icon="down-dir" size={16} color="text500" />
  </Pressable>
));

/**
 * The coin's width of 124 is repeated in `TurnRound`, whose button stands in the same column:
 * change both together.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  amount: { flex: 1 },
  coin: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    width: 124,
    height: 48,
    paddingHorizontal: 10,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: COLORS.gray200,
    backgroundColor: COLORS.white,
  },
  code: { flex: 1 },
});
