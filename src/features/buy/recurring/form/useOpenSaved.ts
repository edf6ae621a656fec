import { useContext } from 'react';
import { useUpdate } from '@/core/hooks';
import { useStateGo } from '@/core/location';
import { FocusedContext } from '@/navigation/location/FocusedContext';

/** Opens the page of a schedule as soon as it is saved, unless its user has gone on to another page meanwhile. */
export function useOpenSaved(id: number | null, onSaved: () => void) {
  const stateGo = useStateGo();
  const isInFront = useContext(FocusedContext);
  // Not at first: that would be one whose page was left before it was there.
  useUpdate(() => {
    if (!id) return;
    if (isInFront) stateGo({ type: 'root.recurringBuyScheduleDetails', payload: { id } });
    onSaved();
  }, [id]);
}
