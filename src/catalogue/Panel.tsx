/*
 * Draws an input for each control that an example asked for and reports changes by the control's
 * label. It holds no values itself: they come in with the controls and go back through onChange.
 */
import { StyleSheet, View } from 'react-native';
import { SelectDropdownButton } from '@/ui/classic/SelectDropdownButton';
import { Card } from '@/ui/kit/Card';
import { Input } from '@/ui/kit/Input';
import { Switch } from '@/ui/kit/Switch';
import { VText } from '@/ui/kit/VText';
import type { Control } from './controls';
import { Subtitle } from './docs';

/**
 * The label is both the React key and the name under which a change is reported, so it must be
 * unique in the list.
 */
interface PanelProps {
  controls: Control[];
  onChange(label: string, value: unknown): void;
}

/** The props that can be changed by hand. */
export const Panel = ({ controls, onChange }: PanelProps) =>
  controls.length === 0 ? null : (
    <Card>
      <Subtitle>Change it</Subtitle>
      <View style={styles.controls}>
        {controls.map(control => (
          <Field key={control.label} control={control} onChange={value => onChange(control.label, value)} />
        ))}
      </View>
    </Card>
  );

/**
 * Chooses the input by the control's kind; Panel has already bound the label into onChange.
 */
function Field({ control, onChange }: { control: Control; onChange(value: unknown): void }) {
  const { label } = control;
  switch (control.kind) {
    case 'toggle':
      return (
        <View style={styles.line}>
          <VText type="l4" bold style={styles.words}>
            {label}
          </VText>
          <Switch value={control.value} onChange={onChange} accessibilityLabel={label} />
        </View>
      );
    // Undefined, null and the empty string all appear as a dash, while 0 and false keep their own
    // text. The option itself stays the value, so choosing the dash reports exactly what stood in
    // the list.
    case 'select':
      return (
        <SelectDropdownButton
          block
          label={label}
          placeholder="—"
          items={control.options.map(option => ({ value: option, label: String(option ?? '') || '—' }))}
          value={control.value}
          onSelect={onChange}
        />
      );
    // Text and numbers both report the raw string. The number is made from it in listControls, so
    // a half-typed "1." stays in the field while the example gets 1.
    default:
      return (
        <Input
          size="sm"
          label={label}
          inputMode={control.kind === 'number' ? 'decimal' : 'text'}
          value={control.value}
          onChangeText={onChange}
        />
      );
  }
}

const styles = StyleSheet.create({
  controls: { gap: 12, marginTop: 12 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, minHeight: 32 },
  words: { flexShrink: 1 },
});
