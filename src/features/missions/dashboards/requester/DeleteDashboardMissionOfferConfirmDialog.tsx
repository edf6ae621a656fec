/*
 * Asks for confirmation before an offer is deleted. The parent owns the open flag, and the request
 * itself runs elsewhere after the dispatch.
 */
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { deleteDashboardMissionOffer } from './actions';

interface Props {
  id: number;
  open: boolean;
  setOpen(open: boolean): void;
  /** The list is on its way: what is confirmed now would be lost. */
  isBusy: boolean;
}

export function DeleteDashboardMissionOfferConfirmDialog({ id, open, setOpen, isBusy }: Props) {
  const dispatch = useDispatch();
  return (
    <ConfirmDialog
      isOpened={open}
      modalSize="md"
      title={translate('dialogConfirmation')}
      body={translate('delete_mission_offer_confirmation')}
      disableConfirmButton={isBusy}
      onConfirm={() => {
        // The dialog closes without waiting for the answer; success or failure is told later by a
        // notice from the routine.
        dispatch(deleteDashboardMissionOffer({ id }));
        setOpen(false);
      }}
      onClose={() => setOpen(false)}
    />
  );
}
