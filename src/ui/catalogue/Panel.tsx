/*
 * Draws a card with a field for each control it is given, and nothing at all when there are none.
 * The kind of a control picks its field: a switch, a list that opens at a press, or a text input.
 * Values aren't kept here: a change goes up with the control's label, and shows once the caller
 * passes controls that hold it. Only whether a list is open is kept, by that list itself.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { Card } from '../kit/Card';
import { COLORS } from '../kit/config/colors';
import { Icon } from '../kit/Icon';
import { Switch } from '../kit/Switch';
import { VText } from '../kit/VText';
import type { Control } from './controls';

interface PanelProps {
  controls: Control[];
  /**
   * The label alone says which control has changed, and is its React key too, so no two controls
   * may share one.
   */
  onChange(label: string, value: unknown): void;
}

/** The props that can be changed by hand. */
export const Panel = ({ controls, onChange }: PanelProps) =>
  controls.length === 0 ? null : (
    <Card>
      <VText type="h6">Change it</VText>
      {controls.map(control => (
        <View key={control.label} style={styles.control}>
          <VText type="l4" color="text500">
            {control.label}
          </VText>
          <Field control={control} onChange={value => onChange(control.label, value)} />
        </View>
      ))}
    </Card>
  );

function Field({ control, onChange }: { control: Control; onChange(value: unknown): void }) {
  if (control.kind === 'toggle')
    return <Switch value={control.value} onChange={onChange} accessibilityLabel={control.label} />;
  if (control.kind === 'select') return <Choice {...control} onChange={onChange} />;
  // Text and number are what remains here, and share one input. A number field hands on a number
  // in any case: "abc" gives NaN, which falls back to 0.
  const isNumber = control.kind === 'number';
  return (
    <TextInput
      aria-label={control.label}
      value={String(control.value)}
      inputMode={isNumber ? 'decimal' : 'text'}
      onChangeText={text => onChange(isNumber ? Number(text) || 0 : text)}
      style={styles.input}
    />
  );
}

interface ChoiceProps {
  label: string;
  value: unknown;
  options: readonly unknown[];
  onChange(value: unknown): void;
}

function Choice({ label, value, options, onChange }: ChoiceProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        aria-label={label}
        onPress={() => setOpen(!isOpen)}
        style={[styles.input, styles.choice]}
      >
        <VText selectable={false}>{nameOf(value)}</VText>
        <Icon name="chevron-down" size={16} color="text500" />
      </Pressable>
      {isOpen && (
        <ScrollView style={styles.options} nestedScrollEnabled>
          {options.map(option => (
            <Pressable
              key={nameOf(option)}
              role="option"
              aria-selected={option === value}
              onPress={() => {
                // The list closes after any press on an option, also on the one that was chosen
                // already.
                onChange(option);
                setOpen(false);
              }}
              style={[styles.option, option === value && styles.chosen]}
            >
              <VText selectable={false}>{nameOf(option)}</VText>
            </Pressable>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * Empty options get a dash, so that there is something to see and press; 0 and false keep their
 * own words. The name is the option's React key as well, so a list should hold one empty option at
 * most.
 */
const nameOf = (option: unknown) => (option === undefined || option === null || option === '' ? '—' : String(option));

const styles = StyleSheet.create({
  control: { gap: 4, marginTop: 12 },
  input: {
    minHeight: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: COLORS.gray200,
    borderRadius: 4,
    fontSize: 14,
    color: COLORS.text800,
  },
  choice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  options: { maxHeight: 240, borderWidth: 1, borderTopWidth: 0, borderColor: COLORS.gray200 },
  option: { paddingHorizontal: 12, paddingVertical: 10 },
  chosen: { backgroundColor: COLORS.violet40 },
});
