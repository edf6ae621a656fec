/*
 * Chooses how often the schedule buys and writes it to the form, which watches the value to show
 * the fitting day field.
 */
import { translate, withColon } from '@/i18n';
import { useMdScreen } from '@/ui/kit/config/screens';
import { InlineSelect } from '@/ui/kit/InlineSelect';
import { KitField } from '@/ui/kit/KitField';
import type { RepeatFrequency } from '../records';
import { useFormValue } from './useFormValue';

/**
 * The order is the one on screen. Each word is both the stored value and a translation key, so
 * another frequency needs its translation too.
 */
const FREQUENCIES: RepeatFrequency[] = ['daily', 'weekly', 'monthly'];

export function RepeatFrequencyField() {
  const [frequency, setFrequency] = useFormValue('repeat_frequency', 'daily');
  return (
    <KitField label={withColon(translate('frequency'))}>
      <InlineSelect
        testID="repeat-frequency-select"
        size="medium"
        itemSpacing="2x"
        layout="grid"
        numColumns={useMdScreen() ? 3 : 1}
        items={FREQUENCIES.map(value => ({ value, label: translate(value) }))}
        value={frequency}
        onChange={setFrequency}
      />
    </KitField>
  );
}
