/*
 * Asks for consent to the terms of one country. Confirming dispatches the agreement and leaves the
 * dialog open with its loading state, while closing only changes local state and sends nothing.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { VText } from '@/ui/kit/VText';
import { agreeSiteCountryPolicy } from './actions';
import { selectIsAgreeing } from './feature';

/** Asks once for each market. Whoever puts it off is asked again at the next visit. */
export function SiteCountryPolicyDialog({ country }: { country: string }) {
  const dispatch = useDispatch();
  const [isOpened, setOpened] = useState(true);
  // Without a list of names, or with the country missing from it, the code itself is shown in
  // capitals: 'vn' becomes 'VN'.
  const name = useServerEnv('country_names')?.[country] ?? country.toUpperCase();
  return (
    <ConfirmDialog
      isOpened={isOpened}
      title={translate('site_country_policy_title', { country: name })}
      body={<VText>{translate('vantorix_term_agreement')}</VText>}
      confirmText={translate('site_country_policy_agree')}
      hideCancelButton
      loading={useSelector(selectIsAgreeing)}
      onConfirm={() => void dispatch(agreeSiteCountryPolicy({ country_code: country }))}
      onClose={() => setOpened(false)}
    />
  );
}
