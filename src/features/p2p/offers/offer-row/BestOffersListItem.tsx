import type { Ref } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { divide, formatCoinAmount, formatFiatAmount, multiply, parseFloatAmount } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import type { Amount } from '@/core/market/records';
import { selectCurrentUser } from '@/core/session';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { isWeb } from '@/platform/target';
import { colorValue } from '@/ui/base/palette';
import { Surface } from '@/ui/base/Surface';
import { useLgScreen } from '@/ui/kit/config/screens';
import { later } from '@/ui/shared/later';
import { currentPriceAfterTax, usePriceAfterTax } from '../offer-price';
import type { OfferRecord, OfferType } from '../records';
import { type BestOfferDrawingProps, ID, pressArea, styles } from './bestOfferFrame';
import { inGenerations } from './generation';
import { OfferBodyV2Point1 } from './OfferBodyV2Point1';

export interface BestOffersListItemProps {
  offerId: string | number;
  offer: OfferRecord;
  /** What somebody looks for, in coins or in money; the other one follows from the offer's price. */
  coinAmount?: Amount | null;
  fiatAmount?: Amount | null;
  searchByFiat?: boolean;
  /** The reader's side. */
  tradeType: OfferType;
  coinCurrency?: string;
  /** The reader's own offer: there is something to look at, and nothing to trade. */
  isOwn?: boolean;
  /** Opens the owner's short way to another price. */
  onChangePrice?(): void;
  /** Without it the row only informs. */
  onItemClick?(offer: OfferRecord, fiatAmount: number, coinAmount: number): void;
  ref?: Ref<View>;
}

const V2Point1 = (props: BestOfferDrawingProps) => {
  if (isWeb && props.isLgScreen)
    return (
      <View testID={ID} style={styles.line}>
        <Surface {...pressArea(props)} hoverColor={colorValue('violet40')} style={styles.inLine}>
          <OfferBodyV2Point1 {...props} />
        </Surface>
      </View>
    );
  return (
    <Surface {...pressArea(props)} testID={ID} style={styles.card}>
      <OfferBodyV2Point1 {...props} />
    </Surface>
  );
};

const older = () => import('./olderBestOffers');

const Drawn = inGenerations('BestOffersListItem', {
  classic: later(async () => (await older()).Classic, null),
  v2: later(async () => (await older()).V2, null),
  'v2.1': V2Point1,
});

/** A row that shows no total stays as it is while rates move: only its price is drawn anew. */
const NO_OFFER = {};

/** An offer that somebody can take at once: what it says, and the button. */
export function BestOffersListItem(props: BestOffersListItemProps) {
  const { offer, offerId, searchByFiat, tradeType, onItemClick, ref } = props;
  const { coin_currency: coin, currency } = offer;
  const isLgScreen = useLgScreen();
  const canChangePrice = useServerEnv('quick_edit_my_offer_p2p_enabled');
  const blacklisted = useSelector((state: RootState) => selectCurrentUser(state)?.is_in_blacklist);

  const typed = parseFloatAmount(searchByFiat ? props.fiatAmount : props.coinAmount);
  const inCoins = (price: number) => (searchByFiat ? divide(typed, price) : typed);
  const inMoney = (price: number) => (searchByFiat ? typed : multiply(typed, price));
  const price = usePriceAfterTax(typed > 0 ? offer : NO_OFFER);
  // In the currency that was not typed.
  const total = () =>
    searchByFiat
      ? formatCoinAmount(inCoins(price), coin, { unitFormat: 'unit', stripInsignificantZeros: true })
      : formatFiatAmount(inMoney(price), currency, { unitFormat: 'unit' });

  const take = () => {
    const priceNow = currentPriceAfterTax(offer);
    onItemClick?.(offer, inMoney(priceNow), inCoins(priceNow));
  };
  const row = (
    <Drawn
      offer={offer}
      offerId={offerId}
      displayTotalAmount={price > 0 ? total() : undefined}
      tradeType={tradeType}
      btnTradeTitle={translate(props.isOwn ? 'offer_yours' : tradeType)}
      isOwn={props.isOwn}
      onChangePrice={canChangePrice ? props.onChangePrice : undefined}
      onClick={onItemClick && take}
      blacklisted={blacklisted}
      isLgScreen={isLgScreen}
    />
  );
  return ref ? <View ref={ref}>{row}</View> : row;
}
