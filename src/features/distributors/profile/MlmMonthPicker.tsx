import { useContext } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { RouteMatch } from '@/core/location/records';
import { inTitleCase } from '@/i18n/inTitleCase';
import { stateGo } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { SelectDropdownButton } from '@/ui/classic/SelectDropdownButton';
import { generateMonthListFromEarliesMonthToThisMonth, nameOfMonth } from './months';
import { selectMlmProfile } from './slice';

/** Chooses the month of the profile. Each has an address of its own. */
export function MlmMonthPickerContainer({ match }: { match: RouteMatch }) {
  const dispatch = useDispatch();
  const { earliest_month_in_history, current_month } = useSelector(selectMlmProfile).profile;
  const months = generateMonthListFromEarliesMonthToThisMonth(earliest_month_in_history, current_month).reverse();
  return (
    <SelectDropdownButton
      // A choice opens another page. On the phone this one stays below it, and forgets the choice.
      key={String(useContext(FocusedContext))}
      block
      testID="month"
      items={months.map(({ key, monthYear }) => ({ value: key, label: inTitleCase(monthYear) }))}
      value={match.params.month ?? months[0]?.key}
      placeholder={match.params.month && inTitleCase(nameOfMonth(match.params.month))}
      onSelect={month => void dispatch(stateGo({ type: 'root.mlm', payload: { group: 'profile', month } }))}
    />
  );
}
