/*
 * Loads the confirmation named in the address and shows its form, or else why there is none yet.
 * The state sits in a shared slice, so the form appears only when the id held there is that of the
 * address.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { getAction } from './actions';
import { ConfirmationForm } from './ConfirmationForm';
import { ConfirmationFrame } from './ConfirmationFrame';
import { actionConfirmationsSlice } from './slice';

/** A sensitive action waits here until its user has proven once more that it is them. */
export function ActionConfirmationPage({ match }: PageProps) {
  const { id } = match.params;
  const dispatch = useDispatch();
  const { actionConfirmation, error, isOver } = useSelector(actionConfirmationsSlice.select);
  // The void makes this return undefined; useEffect would take any other result for its cleanup.
  const load = () => void dispatch(getAction(id));
  // Loads again when the address changes to another id while the page stays mounted.
  useEffect(load, [id]);

  // Checked before error, because a request that is over can't be helped by loading it again, and
  // so no retry is offered.
  if (isOver)
    return (
      <ConfirmationFrame>
        <LoadFailed message={translate('action_confirmation_over')} />
      </ConfirmationFrame>
    );
  if (error)
    return (
      <ConfirmationFrame>
        <LoadFailed message={translate('fetching_data_error')} onReload={load} />
      </ConfirmationFrame>
    );
  // One that is confirmed leads on at once.
  if (!actionConfirmation || String(actionConfirmation.id) !== String(id) || actionConfirmation.status === 'confirmed')
    return (
      <ConfirmationFrame>
        <Skeleton rows={2} />
      </ConfirmationFrame>
    );
  return <ConfirmationForm confirmation={actionConfirmation} />;
}
