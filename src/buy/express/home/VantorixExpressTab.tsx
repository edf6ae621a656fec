/*
 * Draws the tabs for buying and selling from the offer type in the store. A press dispatches the
 * type at that index, and the selector brings it back as the current tab.
 */
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { switchOfferType } from '../actions';
import type { OfferType } from '../records';
import { selectVantorixExpressOfferType } from '../slice';

/**
 * The order links tabs and types both ways: 0 is buy, 1 is sell.
 */
const types: OfferType[] = ['buy', 'sell'];

/** Buying or selling: as the order below it will be. */
export function VantorixExpressTab() {
  const dispatch = useDispatch();
  const offerType = useSelector(selectVantorixExpressOfferType);
  return (
    <SegmentTab
      currentTab={types.indexOf(offerType)}
      activeTextColor={offerType === 'buy' ? 'green500' : 'red500'}
      tabs={types.map(type => ({ name: translate(type), testID: `express-tab-${type}` }))}
      onChangeTab={index => dispatch(switchOfferType({ type: types[index] as OfferType }))}
    />
  );
}
