/*
 * Draws an offer in a list and works out what a trade would come to. BestOffersListItem turns the
 * typed amount into coins and money at the offer's price, reads whether the reader is blacklisted,
 * and gives the results to the drawing of the current generation. The drawings differ in layout
 * but share one press handler, which hands the offer and both amounts back to the caller.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { divide, formatCoinAmount, formatFiatAmount, multiply, parseFloatAmount } from '@/core/amounts';
import type { Amount } from '@/core/market/records';
import { selectCurrentUser } from '@/core/session';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { isWeb } from '@/platform/target';
import { colorValue } from '@/ui/base/palette';
import { Surface, type SurfaceProps } from '@/ui/base/Surface';
import { AutoStackedInlineList } from '@/ui/components/AutoStackedInlineList';
import { RowWithThickLeftBorder } from '@/ui/components/RowWithThickLeftBorder';
import { useLgScreen } from '@/ui/kit/config/screens';
import { usePricePerCoin } from '../offer-price';
import type { OfferRecord, OfferType } from '../records';
import { ActionOfferItem } from './ActionOfferItem';
import { inGenerations } from './generation';
import { OfferItem, type OfferItemProps } from './OfferItem';
import { PaymentInfo } from './PaymentInfo';

export interface BestOffersListItemProps {
  offerId: string | number;
  offer: OfferRecord;
  /** What somebody looks for, in coins or in money; the other one follows from the offer's price. */
  coinAmount?: Amount | null;
  fiatAmount?: Amount | null;
  /**
   * Decides which of the two amounts counts; the other one is ignored even if it is given.
   */
  searchByFiat?: boolean;
  /** The reader's side. */
  tradeType: OfferType;
  coinCurrency?: string;
  /** Without it the row only informs. */
  onItemClick?(offer: OfferRecord, fiatAmount: number, coinAmount: number): void;
  ref?: Ref<View>;
}

/**
 * What the three drawings get: the amounts are already worked out and the button's title
 * translated, so they don't calculate.
 */
interface DrawingProps extends OfferItemProps {
  btnTradeTitle: string;
  blacklisted?: boolean;
  isLgScreen: boolean;
}

/**
 * Marks the outermost element of the row in each drawing, with `offer-` and the offer's id on an
 * element inside it.
 */
const ID = 'best-offers-list-item';

/** A press anywhere does the same as the button. Keyboards and screen readers have the button. */
const pressArea = ({ onClick, blacklisted }: DrawingProps): SurfaceProps =>
  onClick && !blacklisted ? { onPress: onClick, role: 'none', accessible: false, focusable: false } : {};

/**
 * For a blacklisted reader the row loses its press while the button stays visible but disabled.
 * Without a handler there is no button. The side and the handler go by the older names, which the
 * classic button reads.
 */
const Classic = (props: DrawingProps) => {
  const { offer, offerId, displayTotalAmount, tradeType, btnTradeTitle, onClick, blacklisted } = props;
  return (
    <RowWithThickLeftBorder testID={ID} onClick={blacklisted ? undefined : onClick}>
      <AutoStackedInlineList testID={`offer-${offerId}`}>
        <AutoStackedInlineList.Item grow>
          <OfferItem offer={offer} displayTotalAmount={displayTotalAmount} />
        </AutoStackedInlineList.Item>
        {onClick && (
          <AutoStackedInlineList.Item shrink={false} testID={`offer-action-${offerId}`}>
            <ActionOfferItem
              tradeType={tradeType}
              title={btnTradeTitle}
              handleStartTrade={onClick}
              disabled={blacklisted}
            />
          </AutoStackedInlineList.Item>
        )}
      </AutoStackedInlineList>
    </RowWithThickLeftBorder>
  );
};

/**
 * Offer and button share the row half and half on large screens, and three to two on smaller ones.
 * The side and the handler go by the newer names here. PaymentInfo is always handed over, and
 * ActionOfferItem decides whether there is room for it.
 */
const V2 = (props: DrawingProps) => {
  const { offer, offerId, displayTotalAmount, tradeType, btnTradeTitle, onClick, blacklisted, isLgScreen } = props;
  return (
    <Surface {...pressArea(props)} testID={ID} style={styles.card}>
      <View style={styles.ends} testID={`offer-${offerId}`}>
        <View style={{ flex: isLgScreen ? 1 : 3 }}>
          <OfferItem offer={offer} displayTotalAmount={displayTotalAmount} />
        </View>
        {onClick && (
          <View
            style={isLgScreen ? { flex: 1, alignItems: 'flex-start' } : { flex: 2, alignItems: 'flex-end' }}
            testID={`offer-action-${offerId}`}
          >
            <ActionOfferItem
              time={offer.trade_completion_time}
              offerType={tradeType}
              title={btnTradeTitle}
              onStartTrade={onClick}
              renderPaymentInfo={<PaymentInfo offer={offer} />}
              disabled={blacklisted}
            />
          </View>
        )}
      </View>
    </Surface>
  );
};

/**
 * OfferItem gets the side, the title and the handler here, so no separate ActionOfferItem stands
 * beside it. pressArea takes the full props, because it still needs `blacklisted`, which is taken
 * out of `item`.
 */
const V2Point1 = (props: DrawingProps) => {
  const { blacklisted, isLgScreen, ...item } = props;
  const id = `offer-${item.offerId}`;
  // Wide browser windows get flat lines with a dashed border above. The border sits on the outer
  // view, so the hover colour fills just the pressable part inside. Elsewhere the row is a card.
  if (isWeb && isLgScreen)
    return (
      <View testID={ID} style={styles.line}>
        <Surface {...pressArea(props)} testID={id} hoverColor={colorValue('violet40')} style={styles.inLine}>
          <OfferItem {...item} />
        </Surface>
      </View>
    );
  return (
    <Surface {...pressArea(props)} testID={ID} style={styles.card}>
      <View testID={id}>
        <OfferItem {...item} />
      </View>
    </Surface>
  );
};

const Drawn = inGenerations('BestOffersListItem', { classic: Classic, v2: V2, 'v2.1': V2Point1 });

/** What the trade comes to in the currency that was not typed. */
function totalText(offer: OfferRecord, coins: number, money: number, searchByFiat?: boolean) {
  // Both amounts must be above zero. Written this way round, the test also turns away NaN, so an
  // empty or unreadable input shows no total.
  if (!(coins > 0 && money > 0)) return undefined;
  const { coin_currency: coin, currency } = offer;
  // Money was typed, so the coins are shown, and the other way round.
  return searchByFiat
    ? formatCoinAmount(coins, coin, { unitFormat: 'unit', stripInsignificantZeros: true })
    : formatFiatAmount(money, currency, { unitFormat: 'unit' });
}

/** An offer that somebody can take at once: what it says, and the button. */
export function BestOffersListItem(props: BestOffersListItemProps) {
  const { offer, offerId, searchByFiat, tradeType, onItemClick, ref } = props;
  const price = usePricePerCoin(offer);
  const isLgScreen = useLgScreen();
  // Undefined when there is no current user, which the drawings treat as not blacklisted.
  const blacklisted = useSelector((state: RootState) => selectCurrentUser(state)?.is_in_blacklist);
  const typed = parseFloatAmount(searchByFiat ? props.fiatAmount : props.coinAmount);
  // With 300 typed as money and a price of 60000, this gives 0.005 coins.
  const coins = searchByFiat ? divide(typed, price) : typed;
  // With 0.01 coins typed at the same price, this gives 600. One of the two lines passes the typed
  // number through as it is.
  const money = searchByFiat ? typed : multiply(typed, price);
  // The handler gets money before coins, whichever was typed. If onItemClick is missing, `onClick`
  // stays undefined, and the drawings test for that before they make a row pressable.
  return (
    <View ref={ref}>
      <Drawn
        offer={offer}
        offerId={offerId}
        displayTotalAmount={totalText(offer, coins, money, searchByFiat)}
        tradeType={tradeType}
        btnTradeTitle={translate(tradeType)}
        onClick={onItemClick && (() => onItemClick(offer, money, coins))}
        blacklisted={blacklisted}
        isLgScreen={isLgScreen}
      />
    </View>
  );
}

/**
 * `card` serves v2 and the narrow v2.1, `line` and `inLine` the wide rows in a browser.
 */
const styles = StyleSheet.create({
  card: {
    padding: 16,
    borderRadius: 4,
    backgroundColor: colorValue('white'),
    boxShadow: '0 1px 3px rgba(39,19,58,0.08)',
  },
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  line: { borderTopWidth: 1, borderStyle: 'dashed', borderColor: colorValue('gray200') },
  inLine: { padding: 16, backgroundColor: colorValue('white') },
});
