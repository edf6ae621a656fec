/*
 * Lets the owner pick a day and time between now and the latest deadline. Both bounds come from
 * the server's clock and are worked out anew on each render; faultsOf measures the chosen time
 * against the same latestDeadline.
 */
import { serverNow } from '@/core/clock';
import { translate } from '@/i18n';
import { VTextInput } from '@/ui/classic/VTextInput';
import { DatePicker } from '@/ui/shared/DatePicker';
import { latestDeadline } from '../values';
import { useFormField } from './useFormField';

/** Until when people can start. */
export function ExpiresAtInput() {
  // A loaded offer brings its deadline as ISO text, the picker may hand back a Date, and undefined
  // means that nothing is chosen yet.
  const { value, fault, change } = useFormField<Date | string | undefined>('expired_at');
  return (
    <VTextInput size="lg" label={translate('deadline_for_starting_mission')} {...fault}>
      <DatePicker
        name="expired_at"
        fullWidth
        showTimeSelect
        value={value}
        minDate={new Date(serverNow())}
        maxDate={latestDeadline()}
        onChange={change}
      />
    </VTextInput>
  );
}
