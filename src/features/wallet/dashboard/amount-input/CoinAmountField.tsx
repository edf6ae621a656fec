import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import type { Amount } from '@/core/amounts';
import type { FieldEvent } from '@/ui/base/field/fieldEvent';
import { NumberFormat, PlainText, QuickPercentButtons, VTextInput, type VTextInputProps } from '@/ui/classic';
import { CoinOfAmount } from './CoinOfAmount';

/** What every amount field of the forms can be given. */
export interface CoinAmountLook
  extends Pick<
    VTextInputProps,
    | 'label'
    | 'placeholder'
    | 'help'
    | 'showHelpIcon'
    | 'hasError'
    | 'message'
    | 'disabled'
    | 'required'
    | 'autoFocus'
    | 'size'
    | 'inputTestID'
    | 'onSubmitEditing'
    | 'onBlur'
    | 'onFocus'
    | 'testID'
    | 'accessibilityLabel'
  > {
  id?: string;
  name?: string;
  value?: Amount | null;
  coinCurrency?: string;
  /** Stands beside the amount instead of the coin's code: a price has two. */
  unit?: string;
  /** Leaves the coin's code out. */
  hideCurrency?: boolean;
  /** For forms that take an amount of any coin: a press on the code lets the user choose another of their wallets. */
  onCoinSelect?(coin: string): void;
  /** The most decimals. */
  maxPrecisions?: number;
  showMaxButton?: boolean;
}

interface Props extends CoinAmountLook {
  coin: string;
  onChangeAmount(text: string): void;
  onFill(event: GestureResponderEvent, share: number): void;
  /** The caller knows only what the most is, no share of it. */
  fillsMaxOnly?: boolean;
}

/** An amount of a coin, with the ways to fill in what there is. */
export function CoinAmountField({
  id,
  name = id,
  value,
  coin,
  unit,
  hideCurrency,
  maxPrecisions,
  showMaxButton,
  onCoinSelect,
  onChangeAmount,
  onFill,
  fillsMaxOnly,
  ...field
}: Props) {
  const { autoFocus, placeholder, disabled, inputTestID, onSubmitEditing, onBlur, onFocus, ...rest } = field;
  const { accessibilityLabel, ...frame } = rest;
  return (
    <VTextInput
      {...frame}
      disabled={disabled}
      support={{
        component: (
          <View style={styles.side}>
            {showMaxButton && (
              <QuickPercentButtons itemSpacing="md" color="primaryA" maxOnly={fillsMaxOnly} onClick={onFill} />
            )}
            {unit && <PlainText bold>{unit}</PlainText>}
            {!unit && !hideCurrency && <CoinOfAmount coin={coin} onCoinSelect={disabled ? undefined : onCoinSelect} />}
          </View>
        ),
      }}
    >
      <NumberFormat
        {...{ name, value, autoFocus, placeholder, disabled, onSubmitEditing, onBlur, onFocus, accessibilityLabel }}
        inputTestID={inputTestID}
        decimalScale={maxPrecisions}
        onValueChange={({ value: text }) => onChangeAmount(text)}
      />
    </VTextInput>
  );
}

export type AmountListener = (event: FieldEvent) => void;

const styles = StyleSheet.create({ side: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
