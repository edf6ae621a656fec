import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { CustomerLink, MerchantPage } from '../shared';
import {
  hideMerchantProfileEditForm,
  loadMerchantProfile,
  showMerchantProfileEditForm,
  updateMerchantProfile,
} from './actions';
import { MerchantProfileEditForm } from './MerchantProfileEditForm';
import { ProfileFacts } from './ProfileFacts';
import { merchantProfile } from './slice';

export function MerchantProfileContainer() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const {
    merchantProfile: profile,
    showingMerchantProfileEditForm: isEditing,
    ...rest
  } = useSelector(merchantProfile.select);
  const load = () => void dispatch(loadMerchantProfile());
  useEffect(load, []);
  return (
    <MerchantPage
      testID="merchant-profile"
      title={translate('merchant_profile')}
      parent={{ type: 'root.merchantDashboard', payload: { category: 'payment' } }}
    >
      <Card>
        {rest.isUnregistered && (
          <EmptyBox
            title={rest.error}
            btnTitle={translate('merchant_registration_title')}
            onPress={() => stateGo({ type: 'root.merchantRegistrationRequestCreate' })}
          />
        )}
        {rest.error && !rest.isUnregistered && (
          <LoadFailed message={rest.error} onReload={load} isPart={Boolean(profile)} />
        )}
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
    </MerchantPage>
  );
}
