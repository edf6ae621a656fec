/*
 * Asks before an own offer is deleted. Confirming dispatches the deletion with the offer's id and
 * side and closes the dialog, while cancelling only closes it; the parent holds whether it is
 * open.
 */
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { deleteOffer } from '../offer-toolbox/actions';
import type { OwnOffer } from '../records';

interface DeleteDialogProps {
  offer: OwnOffer;
  isOpened: boolean;
  onClose(): void;
}

export function DeleteDialog({ offer: { id, offer_type }, isOpened, onClose }: DeleteDialogProps) {
  const dispatch = useDispatch();
  return (
    <ConfirmDialog
      isOpened={isOpened}
      title={translate('delete')}
      body={translate('offer_delete_explanation')}
      modalSize="sm"
      confirmText={translate('delete')}
      cancelText={translate('buttonCancel')}
      onCancel={onClose}
      onClose={onClose}
      onConfirm={() => {
        // Nothing here waits for the outcome: `OwnOfferItem` shows the offer's `deleteError` if
        // there is one.
        dispatch(deleteOffer({ id, offerType: offer_type }));
        onClose();
      }}
    />
  );
}
