/*
 * Shows the slippage limit as a button that opens a dialog to change it. The form owns the
 * percentage and the shared context the open flag, while the dialog keeps its own draft. Only a
 * confirmed draft reaches onChange.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { exactly } from '@/core/amounts/decimals';
import { beforeValue, inPercent, translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { NumberFormat } from '@/ui/classic/NumberFormat';
import { VTextInput } from '@/ui/classic/VTextInput';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { useAmmPositionCreate } from './AmmPositionCreateContext';
import { FORM_FIELDS } from './constants';

interface Props {
  value: string;
  onChange(percentage: string): void;
}

/**
 * In per cent, and itself still allowed, as is 0: 50 passes and 50.01 does not.
 */
const LARGEST = 50;

function faultOf(text: string) {
  const value = exactly(text);
  // Text that cannot be read as a number, such as a cleared field, is told apart from a number out
  // of range.
  if (!value) return translate('slippage_tolerance_required');
  return value.lt(0) || value.gt(LARGEST) ? translate('slippage_tolerance_invalid') : undefined;
}

/** How far the price may move before the position starts. Beyond that, the coins stay in the wallet. */
export function SlippageSetting({ value, onChange }: Props) {
  const { settingsDialogOpened, setSettingsDialogOpened } = useAmmPositionCreate();
  return (
    <View style={styles.line}>
      <VText color="text500">{translate('your_max_slippage')}</VText>
      <Button
        type="text"
        size="extra-small"
        paddingHorizontal="0x"
        title={inPercent(value)}
        accessibilityLabel={`${beforeValue(translate('your_max_slippage'))}${inPercent(value)}. ${translate('edit')}`}
        onPress={() => setSettingsDialogOpened(true)}
      />
      {settingsDialogOpened && (
        <SlippageDialog value={value} onChange={onChange} onClose={() => setSettingsDialogOpened(false)} />
      )}
    </View>
  );
}

function SlippageDialog({ value, onChange, onClose }: Props & { onClose(): void }) {
  // The draft starts from the current value each time, since the dialog is mounted only while
  // open. Closing it without confirming drops what was typed.
  const [text, setText] = useState(value);
  // Worked out anew at each render, so message and confirm button follow every keystroke.
  const fault = faultOf(text);
  return (
    <ConfirmDialog
      isOpened
      modalSize="sm"
      title={translate('your_max_slippage')}
      body={
        <VTextInput label="%" size="lg" hasError={!!fault} message={fault}>
          <NumberFormat
            name={FORM_FIELDS.SLIPPAGE_TOLERANCE_PERCENTAGE}
            inputTestID={FORM_FIELDS.SLIPPAGE_TOLERANCE_PERCENTAGE}
            value={text}
            decimalScale={2}
            autoFocus
            onValueChange={({ value: typed }) => setText(typed)}
          />
        </VTextInput>
      }
      hideCancelButton
      confirmText={translate('button_confirm')}
      disableConfirmButton={!!fault}
      onConfirm={() => {
        // Hands on the parsed number written out again, not the raw text. The old value is the
        // fallback for unreadable text, which the disabled button already holds back.
        onChange(exactly(text)?.toFixed() ?? value);
        onClose();
      }}
      onClose={onClose}
    />
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
