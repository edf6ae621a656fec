/*
 * Lets the user choose or type a slippage tolerance. The draft lives here as text, and each change
 * goes out for validation; the verdict comes back as a message and a type. Only the update button
 * passes the draft on as a number, and closing without it leaves the tolerance alone.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { inPercent, translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { Message } from '@/ui/classic/Message';
import { NumberFormat } from '@/ui/classic/NumberFormat';
import { VTextInput } from '@/ui/classic/VTextInput';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { InlineSelect } from '@/ui/kit/InlineSelect';
import { VText } from '@/ui/kit/VText';

interface Props {
  /** In per cent. */
  slippageTolerance: number;
  defaultSlippageTolerance: number;
  setSlippageTolerance(value: number): void;
  /**
   * Gets the raw text, which may be empty or half typed.
   */
  validateSlippageTolerance(value: string): void;
  /** What is wrong with the value, or may come of it. */
  message?: string;
  /**
   * 'danger' blocks saving; 'warning' shows the message but still lets the value through.
   */
  type?: 'danger' | 'warning';
  onClose(): void;
}

export function SlippageToleranceDialog({ defaultSlippageTolerance, message, type, onClose, ...tolerance }: Props) {
  // Kept as text so that an unfinished entry such as "0." is not rewritten while typing. Later
  // changes of the prop do not reach it.
  const [text, setText] = useState(String(tolerance.slippageTolerance));
  const change = (next: string) => {
    setText(next);
    tolerance.validateSlippageTolerance(next);
  };
  const save = () => {
    // Number('') is 0, so it is the disabled button, not this line, that holds back a refused
    // entry.
    tolerance.setSlippageTolerance(Number(text));
    onClose();
  };
  // The default should differ from 0.1 and 1, or a choice would appear twice.
  const usual = [0.1, defaultSlippageTolerance, 1].map(value => ({ value: String(value), label: inPercent(value) }));
  return (
    <BottomSheet
      ref={useSheet(true)}
      testID="slippage-tolerance"
      title={translate('your_max_slippage')}
      animation={!isTestEnv}
      actionButtons={[
        { testID: 'dialog-confirm', title: translate('buttonUpdate'), disabled: type === 'danger', onPress: save },
      ]}
      onClose={onClose}
    >
      <View style={styles.body}>
        <VText>{translate('swap_slippage_explained')}</VText>
        <InlineSelect items={usual} value={text} onChange={change} layout="stretch" />
        <VTextInput size="lg" hasError={type === 'danger'} message={message} support={{ currency: '%' }}>
          <NumberFormat
            accessibilityLabel={translate('your_max_slippage')}
            inputTestID="slippage-tolerance-input"
            decimalScale={2}
            value={text}
            onValueChange={({ value }) => change(value)}
          />
        </VTextInput>
        {type === 'warning' && <Message type="warning" message={message} />}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ body: { gap: 16 } });
