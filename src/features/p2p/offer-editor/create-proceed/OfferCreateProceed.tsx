import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { selectIsUserLoading, useCurrentUser } from '@/core/session';
import { isBarred } from '@/features/verification/isBarred';
import { isKycEligibleStatus } from '@/features/verification/isKycEligibleStatus';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Spin } from '@/ui/kit/Spin';
import { VText } from '@/ui/kit/VText';
import { selectPreparedOffer } from '../../offers/offer-price';
import { OwnerCheck } from '../OwnerCheck';
import { createOffer } from './actions';

/** Publishes what was written before, once its owner has signed in, and leads on to the new offer. */
export function OfferCreateProceed() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const isUserLoading = useSelector(selectIsUserLoading);
  const missing = useMissingProof();
  // Once published it is no longer prepared; the page stays as it is until the next one is there.
  const [offer] = useState(useSelector(selectPreparedOffer));
  // The user's record is loaded anew now and then, also while this page stands below the next one.
  const isSent = useRef(false);
  useEffect(() => {
    if (!offer || isUserLoading || missing || isSent.current) return;
    isSent.current = true;
    dispatch(createOffer(offer));
  }, [dispatch, offer, isUserLoading, missing]);

  // What was typed stays there while the user is loaded anew.
  if (offer && missing) return <OwnerCheck missing={missing} country={offer.country_code} />;
  if (offer)
    return (
      <ContainerCompact testID="publishing-offer">
        <Card size="xl" style={styles.card}>
          <Spin size="large" />
          <VText type="h5">{translate('offer_publishing')}</VText>
          <VText color="text600">{translate('offer_publishing_description')}</VText>
        </Card>
      </ContainerCompact>
    );
  return (
    <ContainerCompact>
      <Card style={styles.place}>
        <EmptyBox
          title={translate('offer_none_prepared')}
          btnTitle={translate('escrow_create_offer')}
          onPress={() => stateGo({ type: 'root.offerCreate' })}
        />
      </Card>
    </ContainerCompact>
  );
}

/** Nothing while nobody is known to be signed in, nor from whom no proof would help: the answer to their offer says so. */
function useMissingProof() {
  const user = useCurrentUser();
  if (!user || isBarred(user)) return undefined;
  if (user.phone_number_status !== 'verified') return 'phone';
  return isKycEligibleStatus(user.doc_status) ? undefined : 'documents';
}

// The website's heading brings its own room.
const place = { marginTop: isNativeApp ? 12 : 0 };
const styles = StyleSheet.create({ place, card: { ...place, alignItems: 'center', gap: 12 } });
