import { useDispatch, useSelector } from 'react-redux';
import { currentFiatToken } from '@/core/amounts';
import { useLoadInFront } from '@/navigation/location/useLoadInFront';
import { Loaded } from '@/ui/shared/states/Loaded';
import { loadUserBuyOffers, loadUserSellOffers } from './actions';
import { FiatAgencyUserOffersView } from './FiatAgencyUserOffersView';
import { userOfferList } from './slice';

/** The agent's own page. Whoever has no offer in the country's token yet learns how to become one. */
export function FiatAgencyUserOffers() {
  const dispatch = useDispatch();
  const coinCurrency = currentFiatToken();
  const { loading, error, userSellOffers, userBuyOffers } = useSelector(userOfferList.select);
  const load = () => {
    dispatch(loadUserSellOffers({ coinCurrency }));
    dispatch(loadUserBuyOffers({ coinCurrency }));
  };
  useLoadInFront(load, [coinCurrency]);

  const offers = { userSellOffers, userBuyOffers };
  const hasOffers = Object.values(offers).some(side => Object.keys(side).length > 0);
  // Nobody is told that they have no offers before that is certain.
  const isKnown = hasOffers || (!loading && !error);
  return (
    <Loaded data={isKnown ? offers : undefined} error={error} onLoad={load} rows={3} rowHeight={120}>
      {known => <FiatAgencyUserOffersView {...known} />}
    </Loaded>
  );
}
