/*
 * Gives owners the tools for one offer: warnings on top, then a switch, the schedule, editing and
 * deleting. OfferToolbox reads rates, user and navigation and wraps the actions in dispatch;
 * ToolboxView only draws what it is given. Progress and failure come back through the offer
 * itself, as switching and deleteError, so nothing is remembered here.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { useBidAskAdsRate } from '@/core/market';
import type { Amount } from '@/core/market/records';
import { selectCurrentUser } from '@/core/session';
import type { RootState } from '@/core/store';
import { useOutOfSight } from '@/features/verification/useOutOfSight';
import { translate } from '@/i18n';
import { isBuilt, type RouteAction } from '@/navigation';
import { Alert } from '@/ui/classic/Alert';
import { PlainText } from '@/ui/classic/PlainText';
import { VButton } from '@/ui/classic/VButton';
import { VSwitch } from '@/ui/classic/VSwitch';
import { hasTooLittleLeft } from '../open-trade-form/tradeAmounts';
import type { OwnOffer } from '../records';
import { disableOffer, enableOffer } from './actions';
import { DeleteButton } from './DeleteButton';
import { isBadPrice } from './isBadPrice';
import { Schedule } from './Schedule';

interface OfferToolboxProps {
  offer: OwnOffer & { isFilterAllOffers?: boolean };
  cacheFlash?: boolean;
}

/** What an owner does with an offer, on its row. */
export function OfferToolbox(props: OfferToolboxProps) {
  const dispatch = useDispatch();
  const { country_code, coin_currency } = props.offer;
  const { bid: bidRate, ask: askRate } = useBidAskAdsRate(country_code, coin_currency);
  // Some hooks are called right inside these props. They run in each render and in the same order,
  // which would end if this element were drawn only under a condition.
  return (
    <ToolboxView
      {...props}
      bidRate={bidRate}
      askRate={askRate}
      enableOffer={() => dispatch(enableOffer(props.offer))}
      disableOffer={() => dispatch(disableOffer(props.offer))}
      stateGo={useStateGo()}
      wouldBeSeen={!useOutOfSight()}
      blacklisted={useSelector((state: RootState) => selectCurrentUser(state)?.is_in_blacklist)}
    />
  );
}

interface ToolboxViewProps extends OfferToolboxProps {
  /**
   * Both rates go to isBadPrice, which compares them with the offer; either may be undefined.
   */
  bidRate?: Amount;
  askRate?: Amount;
  enableOffer(): void;
  disableOffer(): void;
  stateGo(route: RouteAction): void;
  /** Who may not trade gets no trades by editing an offer. */
  wouldBeSeen: boolean;
  /** The owner may not trade any more, so the offer cannot be switched on. */
  blacklisted?: boolean;
}

/**
 * What remains in switches are the two actions that turn the offer on and off; the switch picks
 * one by its new value.
 */
function ToolboxView({
  offer,
  cacheFlash,
  bidRate,
  askRate,
  wouldBeSeen,
  blacklisted,
  stateGo,
  ...switches
}: ToolboxViewProps) {
  // An offer without the flag counts as switched on. The switch is locked only if the offer is off
  // and its owner blacklisted: such an owner can still turn a running offer off, but not on again.
  const { id, offer_type, disabled = false, deleteError } = offer;
  return (
    <View style={styles.toolbox} testID="offer-toolbox">
      {isBadPrice(offer, bidRate, askRate) && (
        <Alert variant="warning">
          {translate(offer_type === 'buy' ? 'bad_buy_price_warning' : 'bad_sell_price_warning')}
        </Alert>
      )}
      {hasTooLittleLeft(offer) && wouldBeSeen && <Alert variant="warning">{translate('offer_yours_used_up')}</Alert>}
      {deleteError && <Alert variant="danger">{deleteError}</Alert>}
      <View style={styles.tools}>
        <View style={styles.switch}>
          <VSwitch
            testID="btn-toggle-offer"
            accessibilityLabel={translate('offer_is_on')}
            value={!disabled}
            loading={offer.switching}
            disabled={disabled && blacklisted}
            onValueChange={on => (on ? switches.enableOffer() : switches.disableOffer())}
          />
          <PlainText color={disabled ? 'base-light' : 'green500'}>
            {translate(disabled ? 'inactive' : 'active')}
          </PlainText>
        </View>
        <Schedule offer={offer} />
        {isBuilt('root.offerEdit') && (
          <VButton
            testID="btn-edit"
            size="xs"
            variant="tertiary"
            outline
            onClick={() => stateGo({ type: 'root.offerEdit', payload: { id } })}
          >
            {translate('edit')}
          </VButton>
        )}
        <DeleteButton offer={offer} cacheFlash={cacheFlash} />
      </View>
    </View>
  );
}

/**
 * The automatic margin takes up the free space, so the switch stays at the start of its line and
 * the other tools move to the end.
 */
const styles = StyleSheet.create({
  toolbox: { gap: 8 },
  tools: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  switch: { flexDirection: 'row', alignItems: 'center', gap: 8, marginRight: 'auto' },
});
