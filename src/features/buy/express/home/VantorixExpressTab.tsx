import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { updateUrlQuery, useRouteLocation } from '@/navigation';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { switchOfferType } from '../actions';
import type { OfferType } from '../records';
import { selectVantorixExpressOfferType } from '../slice';

const types: OfferType[] = ['buy', 'sell'];

/** Buying or selling: as the order below it will be. */
export function VantorixExpressTab() {
  const dispatch = useDispatch();
  const location = useRouteLocation();
  const offerType = useSelector(selectVantorixExpressOfferType);
  const change = (type: OfferType) => {
    dispatch(switchOfferType({ type }));
    // The address may name the other side: whoever comes back to it would find that one, without their amount.
    updateUrlQuery(location, 'type', type);
  };
  return (
    <SegmentTab
      currentTab={types.indexOf(offerType)}
      activeTextColor={offerType === 'buy' ? 'green600' : 'red500'}
      tabs={types.map(type => ({ name: translate(type), testID: `express-tab-${type}` }))}
      onChangeTab={index => change(types[index] as OfferType)}
    />
  );
}
