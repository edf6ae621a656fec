import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { displayCurrency, formatCoinAmount } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useBidAskAdsRate } from '@/core/market';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { VSwitch } from '@/ui/classic/VSwitch';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { ChangePrice } from '../changePrice';
import { namesIn, OfferPrice } from '../offer-price';
import { TradeLimit } from '../offer-row';
import { isBadPrice } from '../offer-toolbox';
import { disableOffer, enableOffer } from '../offer-toolbox/actions';
import { mostOf } from '../open-trade-form/tradeAmounts';
import type { OwnOffer } from '../records';
import { OfferMenu } from './OfferMenu';

interface OwnOfferItemProps {
  offer: OwnOffer;
  /** Where it stands among the others. */
  standing?: ReactNode;
}

/** One own offer as its owner works with it: its price and limits, whether others see it, and what can be changed. */
export function OwnOfferItem({ offer, standing }: OwnOfferItemProps) {
  const dispatch = useDispatch();
  const isBlacklisted = useCurrentUser()?.is_in_blacklist;
  const { offer_type, coin_currency, country_code, disabled = false, switching, deleteError } = offer;
  const canChangePrice = useServerEnv('quick_edit_my_offer_p2p_enabled');
  const [isChangingPrice, setChangingPrice] = useState(false);
  const { bid, ask } = useBidAskAdsRate(country_code, coin_currency);
  const isBuying = offer_type === 'buy';
  return (
    <View testID={`own-offer-${offer.id}`} style={[styles.card, isBuying ? styles.buying : styles.selling]}>
      <View style={styles.row}>
        <VText bold style={styles.grows}>
          <VText color={isBuying ? 'green500' : 'red500'}>{translate(offer_type)}</VText>
          {` ${displayCurrency(coin_currency)} · ${offer.bank_name ?? namesIn(offer.payment_method).join(', ')}`}
        </VText>
        <OfferMenu offer={offer} />
      </View>
      <View style={styles.row}>
        <View style={styles.grows}>
          <OfferPrice offer={offer} beforeFee hasToggleUsdPrice={false} variant="base" />
          {!disabled && standing}
        </View>
        {canChangePrice && (
          <Button type="text" size="small" title={translate('edit_price')} onPress={() => setChangingPrice(true)} />
        )}
      </View>
      <VText type="l5" color="text500">
        {`${translate('offer_left')}: `}
        <VText color="text900" testID="offer-left">
          {`${formatCoinAmount(offer.total_amount, coin_currency, { stripInsignificantZeros: true })} ${displayCurrency(coin_currency)}`}
        </VText>
      </VText>
      <TradeLimit offer={{ ...offer, max_amount: mostOf(offer) }} />
      <ChangePrice offerId={offer.id} isOpened={isChangingPrice} closeModal={() => setChangingPrice(false)} />
      {isBadPrice(offer, bid, ask) && (
        <Alert variant="warning">{translate(isBuying ? 'bad_buy_price_warning' : 'bad_sell_price_warning')}</Alert>
      )}
      {deleteError && <Alert variant="danger">{deleteError}</Alert>}
      <View style={styles.row}>
        <VSwitch
          testID="btn-toggle-offer"
          accessibilityLabel={translate('offer_is_on')}
          value={!disabled}
          loading={switching}
          disabled={disabled && isBlacklisted}
          onValueChange={on => void dispatch(on ? enableOffer(offer) : disableOffer(offer))}
        />
        <VText color={disabled ? 'text500' : 'green500'} style={styles.grows}>
          {translate(disabled ? 'inactive' : 'active')}
        </VText>
        {offer.schedule_enabled && (
          <VText type="l4" color="text500">
            {`${offer.schedule_from} – ${offer.schedule_to}`}
          </VText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6, padding: 12, borderLeftWidth: 3, borderRadius: 4, backgroundColor: COLORS.white },
  buying: { borderLeftColor: COLORS.green500 },
  selling: { borderLeftColor: COLORS.red500 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grows: { flexGrow: 1, flexShrink: 1 },
});
