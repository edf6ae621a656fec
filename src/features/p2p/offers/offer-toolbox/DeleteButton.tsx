/*
 * Asks before an offer is deleted, and dispatches deleteOffer only once that is confirmed. The
 * button keeps no state of its own: it shows as loading for as long as the offer in the store's
 * records says deleting.
 */
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { useIsWiderThan } from '@/ui/base/breakpoints';
import { ConfirmButton } from '@/ui/classic/ConfirmButton';
import { Icon } from '@/ui/classic/Icon';
import type { OwnOffer } from '../records';
import { deleteOffer } from './actions';

interface DeleteButtonProps {
  offer: OwnOffer;
  /** The next page says that it is done. */
  cacheFlash?: boolean;
  fullWidth?: boolean;
}

export function DeleteButton({ offer, cacheFlash, fullWidth }: DeleteButtonProps) {
  const dispatch = useDispatch();
  // Below this width only the icon is left, so accessibilityLabel has to name the button.
  const hasRoom = useIsWiderThan('md');
  const { id, offer_type: offerType, deleting } = offer;
  return (
    <ConfirmButton
      buttonId="btn-delete"
      buttonProps={{
        size: 'xs',
        variant: 'tertiary',
        outline: true,
        fullWidth,
        loading: deleting,
        icon: <Icon icon="cancel" color="text700" />,
        text: hasRoom && translate('delete'),
        accessibilityLabel: translate('delete'),
      }}
      modalProps={{
        title: translate('delete'),
        body: translate('offer_delete_explanation'),
        modalSize: 'sm',
        onConfirm: () => dispatch(deleteOffer({ id, offerType, cacheFlash })),
      }}
    />
  );
}
