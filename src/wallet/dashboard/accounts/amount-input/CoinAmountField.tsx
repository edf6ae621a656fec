/*
 * Draws a controlled amount input: a frame with label and messages around a NumberFormat, with
 * percent buttons and the coin's code at its side. It keeps no amount itself. Typed text goes up
 * through onChangeAmount, a pressed share through onFill, and the parent has to hand the new value
 * back.
 */
import type { GestureResponderEvent } from 'react-native';
import { type Amount, displayCurrency } from '@/core/amounts';
import type { FieldEvent } from '@/ui/base/field/fieldEvent';
import { NumberFormat, QuickPercentButtons, VText, VTextInput, type VTextInputProps } from '@/ui/components';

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
  > {
  /**
   * Serves as the input's name when no name is given.
   */
  id?: string;
  name?: string;
  value?: Amount | null;
  coinCurrency?: string;
  /** Leaves the coin's code out. */
  hideCurrency?: boolean;
  /** The most decimals. */
  maxPrecisions?: number;
  /**
   * Brings up the whole set of percent buttons, not a single one for the maximum.
   */
  showMaxButton?: boolean;
}

interface Props extends CoinAmountLook {
  coin: string;
  onChangeAmount(text: string): void;
  /**
   * Gets the share that was pressed, not an amount; turning it into one is up to the parent, which
   * knows the balance.
   */
  onFill(event: GestureResponderEvent, share: number): void;
}

/** An amount of a coin, with the ways to fill in what there is. */
export function CoinAmountField({
  id,
  name = id,
  value,
  coin,
  hideCurrency,
  maxPrecisions,
  showMaxButton,
  onChangeAmount,
  onFill,
  ...field
}: Props) {
  // Splits the props between the two layers: these go to the inner input, while the frame keeps
  // the rest, testID among them. Only disabled is given to both.
  const { autoFocus, placeholder, disabled, inputTestID, onSubmitEditing, onBlur, onFocus, ...frame } = field;
  return (
    <VTextInput
      {...frame}
      disabled={disabled}
      support={{
        component: (
          <>
            {showMaxButton && <QuickPercentButtons itemSpacing="md" color="primaryA" onClick={onFill} />}
            {!hideCurrency && <VText bold>{displayCurrency(coin)}</VText>}
          </>
        ),
      }}
    >
      <NumberFormat
        {...{ name, value, autoFocus, placeholder, disabled, onSubmitEditing, onBlur, onFocus }}
        inputTestID={inputTestID}
        decimalScale={maxPrecisions}
        onValueChange={({ value: text }) => onChangeAmount(text)}
      />
    </VTextInput>
  );
}

export type AmountListener = (event: FieldEvent) => void;
