import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { isRefusedForGood } from './isRefusedForGood';

/** For a page that needs to know who somebody is, who isn't asked for documents: we have them, or take no more of them. */
export function NothingToSend() {
  if (isRefusedForGood(useCurrentUser())) return <VText>{translate('kyc_rejected_description')}</VText>;
  return (
    <>
      <VText bold>{translate('documents_checking')}</VText>
      <VText color="text600">{translate('documents_checking_go_on')}</VText>
    </>
  );
}
