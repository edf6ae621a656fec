import { StyleSheet, View } from 'react-native';
import { formatCoinAmount } from '@/core/amounts';
import type { Amount } from '@/core/market/records';
import { translate } from '@/i18n';
import type { RouteAction } from '@/navigation';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { PressableComponent } from '@/ui/kit/PressableComponent';
import { VText } from '@/ui/kit/VText';
import { getPaymentMethodsV2, OfferPrice } from '../offer-price';
import { OfferToolbox } from '../offer-toolbox';
import type { OwnOffer } from '../records';

export interface OfferItemProps {
  offer: OwnOffer;
  isOfferCreator?: boolean;
  /** The reader may not trade. */
  blacklisted?: boolean;
  readonly?: boolean;
  isLandingPage?: boolean;
  isKovraPage?: boolean;
  country?: string;
  bidRate?: Amount;
  askRate?: Amount;
  stateGo(route: RouteAction): void;
}

/** An offer among others: what it costs, how much there is, how one pays, and whom. */
export function OfferItem({ offer, isOfferCreator, blacklisted, readonly, stateGo }: OfferItemProps) {
  const { id, canonical_name: canonical, coin_currency: coin, offer_type } = offer;
  const open = () => stateGo({ type: 'root.offerDetails', payload: { id, canonical } });
  const amount = (value: Amount) => formatCoinAmount(value, coin, { stripInsignificantZeros: true });
  return (
    <Box testID={`offer-${id}`} backgroundColor="white" padding="4x" style={styles.offer}>
      <View style={styles.row}>
        <PressableComponent onPress={open} style={styles.facts}>
          <OfferPrice offer={offer} hasToggleUsdPrice={false} currencyColor="text500" />
          <VText type="l4" color="text500">
            {`${amount(offer.min_amount)} – ${amount(offer.max_amount)} ${coin.toUpperCase()}`}
          </VText>
          <VText type="l4">{getPaymentMethodsV2(offer).join(', ')}</VText>
          <VText type="l4" bold>
            {offer.username}
          </VText>
        </PressableComponent>
        {!readonly && !isOfferCreator && (
          <Button
            size="small"
            title={translate(offer_type === 'sell' ? 'buy' : 'sell')}
            disabled={blacklisted}
            onPress={open}
          />
        )}
      </View>
      {isOfferCreator && <OfferToolbox offer={offer} />}
    </Box>
  );
}

const styles = StyleSheet.create({
  offer: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  facts: { gap: 4, flexShrink: 1 },
});
