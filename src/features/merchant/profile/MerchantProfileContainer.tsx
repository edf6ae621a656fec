/*
 * Shows the merchant's profile, either as facts or as a form, with the shop link below. The slice
 * decides which: it holds the profile, the error, the submitting flag and whether the form is
 * open, and the buttons only dispatch actions. The profile is loaded each time the page mounts.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { CustomerLink, ForMerchants, MerchantPage } from '../shared';
import {
  hideMerchantProfileEditForm,
  loadMerchantProfile,
  showMerchantProfileEditForm,
  updateMerchantProfile,
} from './actions';
import { MerchantProfileEditForm } from './MerchantProfileEditForm';
import { ProfileFacts } from './ProfileFacts';
import { merchantProfile } from './slice';

/**
 * Profile is a component of its own so that its hooks, and with them the load, run only once
 * ForMerchants renders its children.
 */
export const MerchantProfileContainer = () => (
  <MerchantPage
    testID="merchant-profile"
    title={translate('merchant_profile')}
    parent={{ type: 'root.merchantDashboard', payload: { category: 'payment' } }}
  >
    <ForMerchants>
      <Profile />
    </ForMerchants>
  </MerchantPage>
);

/**
 * The states can overlap. Without a profile there is either the skeleton or the failure; with one,
 * a failed reload shows its message as a part above the facts or the form, which stay.
 */
function Profile() {
  const dispatch = useDispatch();
  // Renamed because the slice itself is already called merchantProfile here; rest keeps the error
  // and the submitting flag.
  const {
    merchantProfile: profile,
    showingMerchantProfileEditForm: isEditing,
    ...rest
  } = useSelector(merchantProfile.select);
  const load = () => void dispatch(loadMerchantProfile());
  // The empty list means one load per mount; later ones come from the reload button of a failure.
  useEffect(load, []);
  return (
    <>
      <Card>
        {rest.error && <LoadFailed message={rest.error} onReload={load} isPart={Boolean(profile)} />}
        {!profile && !rest.error && <Skeleton rows={5} rowHeight={44} />}
        {profile && !isEditing && (
          <ProfileFacts profile={profile} onEdit={() => dispatch(showMerchantProfileEditForm())} />
        )}
        {profile && isEditing && (
          <MerchantProfileEditForm
            initialPreferredPaymentOptions={profile.preferred_payment_options}
            submitting={rest.submitting}
            onCancel={() => dispatch(hideMerchantProfileEditForm())}
            onSubmit={changes => dispatch(updateMerchantProfile(changes))}
          />
        )}
      </Card>
      {profile && (
        <CustomerLink
          title={translate('merchant_shop_link')}
          guide={translate('merchant_shop_link_guide')}
          page={{ type: 'root.merchantPaymentCreate', payload: { merchantUsername: profile.username } }}
        />
      )}
    </>
  );
}
