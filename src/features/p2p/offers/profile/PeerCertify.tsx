/*
 * Draws a button which, after a confirmation, dispatches submitPeerCertify for one trader; the
 * request itself is made in routine.ts. Whether it is still running comes back through the slice
 * of the profile page, so the component keeps no state of its own.
 */
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { ConfirmButton } from '@/ui/classic/ConfirmButton';
import { submitPeerCertify } from './actions';
import { selectProfilePage } from './slices';

interface PeerCertifyProps {
  username: string;
  /** The reader has done so already. */
  isCertified?: boolean;
}

/** Lets the reader vouch for a trader whom they know. */
export function PeerCertify({ username, isCertified = false }: PeerCertifyProps) {
  const dispatch = useDispatch();
  const { peerCertify } = useSelector(selectProfilePage);
  const title = translate(isCertified ? 'certified_this_account' : 'certify_this_account');
  return (
    <ConfirmButton
      buttonId="btn-certify-trader"
      buttonProps={{ variant: 'warning', size: 'md', text: title, disabled: isCertified, loading: peerCertify.loading }}
      modalProps={{
        title,
        body: translate('certify_explanation'),
        modalSize: 'sm',
        // Only the name goes along; the saga posts it and then leads the reader to the page for
        // the code.
        onConfirm: () => dispatch(submitPeerCertify({ username })),
      }}
    />
  );
}
