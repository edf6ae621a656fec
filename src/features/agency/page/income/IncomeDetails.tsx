/*
 * Loads what one income entry was made of when it is mounted, and shows the points once the record
 * has arrived.
 */
import { useDispatch } from 'react-redux';
import { Loaded } from '@/ui/shared/states/Loaded';
import { IncomePoints } from '../points/IncomePoints';
import type { IncomePeriod, IncomeRecord } from '../records';
import { useAnswer } from '../useAnswer';
import { loadUserIncomeDetails } from './actions';

interface IncomeDetailsProps {
  id: number;
  period: IncomePeriod;
}

export function IncomeDetails({ id, period }: IncomeDetailsProps) {
  const dispatch = useDispatch();
  // The answer comes back through the callback in the action, so the record is held here and not
  // read from the store.
  const details = useAnswer<IncomeRecord>(callback => void dispatch(loadUserIncomeDetails({ id, period, callback })));
  return (
    <Loaded {...details} rows={4} rowHeight={60}>
      {record => <IncomePoints record={record} />}
    </Loaded>
  );
}
