/*
 * Loads the offer named in the address and shows its page, or a placeholder, a failure or a notice
 * that the offer is gone. The store holds one offer for all such pages, so each page uses it only
 * if the id is its own, and acts only while it is in front. Once the offer is known, the address
 * is corrected to the offer's coin.
 */
import { useContext, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { type PageProps, useLocationQuery } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { useNotIndexed } from '@/platform/useNotIndexed';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { loadOffer } from '../actions';
import { selectOfferDetails } from '../slice';
import { OfferDetailsPage } from './OfferDetailsPage';

/** The offer that the address names. */
export function OfferDetailsContainer({ match }: PageProps) {
  const { id, mode } = match.params;
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const query = useLocationQuery();
  const isInFront = useContext(FocusedContext);
  // The ids are compared as text because the address gives a string: "12" has to match a stored
  // 12.
  const { offer: held, offerNotFound, errorGettingOffer } = useSelector(selectOfferDetails);
  // On the phone another offer may have been opened above this one.
  const offer = held && String(held.id) === String(id) ? held : undefined;

  useNotIndexed(errorGettingOffer && offerNotFound);

  const onFetchOffer = () => dispatch(loadOffer({ id }));
  const isOpened = useRef(false);
  useEffect(() => {
    // The first time in front always loads, even if the store already has this offer. After that,
    // coming back loads only if another offer has taken its place; a new id loads too, since the
    // held offer no longer matches.
    if (!isInFront || (isOpened.current && offer)) return;
    isOpened.current = true;
    onFetchOffer();
  }, [isInFront, id]);

  // The whole app then speaks of the offer's coin: its fee, its market, its links.
  const coin = offer?.coin_currency;
  // Keeps the query, so an amount that came with the address survives the redirect. Afterwards
  // mode equals coin and the effect stops, which prevents a loop.
  useEffect(() => {
    if (!offer || !isInFront || coin === mode) return;
    const payload = { mode: coin, id, canonical: offer.canonical_name, redirect: true };
    stateGo({ type: 'root.offerDetails', payload, query });
  }, [coin, mode, isInFront]);

  // The key builds the page anew for another offer, so nothing typed for one carries over to the
  // next.
  if (offer) return <OfferDetailsPage key={offer.id} offer={offer} wanted={query} />;
  return (
    <ContainerCompact>
      <View style={styles.place}>
        {errorGettingOffer ? (
          <Card>
            {offerNotFound ? (
              <EmptyBox
                title={translate('offer_gone')}
                btnTitle={translate('offer_see_others')}
                onPress={() => stateGo({ type: 'root.landing', payload: { mode } })}
              />
            ) : (
              <LoadFailed message={translate('offer_not_loaded')} onReload={onFetchOffer} />
            )}
          </Card>
        ) : (
          <Skeleton rows={3} rowHeight={160} />
        )}
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ place: { paddingTop: 12 } });
