/*
 * Draws the newest form of an offer row, as table columns on a large web screen and as a card
 * everywhere else. Both layouts are put together from the same small parts, `Price`,
 * `CompletionTime`, `Total` and `Action`, so a change to one of these shows in both. Each part
 * gets the offer or the props it needs and decides for itself whether there is anything to draw.
 * The row keeps no state; the screen size and the blacklist flag come in as props.
 */
import { PixelRatio, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { isFiatToken } from '@/core/amounts';
import { translate } from '@/i18n';
import { isWeb } from '@/platform/target';
import { spanStyle } from '@/ui/base/grid';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { OfferPrice } from '../offer-price';
import { InReadersMoney } from './InReadersMoney';
import { MoneyLimits } from './MoneyLimits';
import type { OfferBodyDrawingProps } from './OfferBody';
import { OfferedTokenRate } from './OfferedTokenRate';
import { PaymentInfo } from './PaymentInfo';
import { Reviews } from './Reviews';
import { TotalAmount } from './TotalAmount';
import { ActionOfferItemV2Point1 } from './TradeButton';
import { UsualTime } from './TradeCompletionTime';
import { takeLabel } from './takeLabel';
import { UsernameBadgeV2Point1 } from './UsernameBadgeV2Point1';
import { usualTime } from './usualTime';

/**
 * The layout depends on `isLgScreen` and the platform alone, so the medium screen flag is left out
 * of what the parts may read.
 */
type Props = Omit<OfferBodyDrawingProps, 'isMdScreen'>;

/** The largest figure of the row: it is what people compare. */
const Price = ({ offer }: Pick<Props, 'offer'>) =>
  isFiatToken(offer.coin_currency) ? (
    <OfferedTokenRate offer={offer} />
  ) : (
    <VText type="h4" style={whole}>
      <OfferPrice offer={offer} hasToggleUsdPrice={false} hiddenSuffix />
      <VText type="l4" color="text500" style={styles.unit}>{` ${offer.currency.toUpperCase()}`}</VText>
    </VText>
  );

/**
 * Returning null for an empty text matters in a stack: an element without words would still take
 * up the gap of 4 between its neighbours.
 */
const CompletionTime = ({ offer }: Pick<Props, 'offer'>) => {
  const text = usualTime(offer);
  return text ? <UsualTime text={text} /> : null;
};

/**
 * An empty or missing total draws nothing, as happens when nobody has asked for a certain amount.
 */
const Total = ({ displayTotalAmount }: Pick<Props, 'displayTotalAmount'>) =>
  displayTotalAmount ? <TotalAmount displayTotalAmount={displayTotalAmount} /> : null;

/**
 * Three cases, tested in this order. An owner gets a light button, with the price link below it
 * only if `onChangePrice` is given. Anyone else gets the coloured trade button, which
 * `blacklisted` disables; the owner's buttons don't look at that flag. Without a title or a
 * handler there is no button at all, so a row can be shown just to be read.
 */
const Action = ({ btnTradeTitle, tradeType, onClick, blacklisted, isOwn, onChangePrice, offer }: Props) =>
  btnTradeTitle && onClick && isOwn ? (
    <View style={styles.stack}>
      <Button type="light" size="small" title={btnTradeTitle} onPress={onClick} />
      {onChangePrice && <Button type="text" size="small" title={translate('edit_price')} onPress={onChangePrice} />}
    </View>
  ) : btnTradeTitle && onClick ? (
    <ActionOfferItemV2Point1
      title={btnTradeTitle}
      accessibilityLabel={takeLabel(tradeType, offer)}
      offerType={tradeType}
      onStartTrade={onClick}
      disabled={blacklisted}
    />
  ) : null;

/** One line of a table, under the heads that `OfferListHeader` names. */
const Columns = (props: Props) => (
  <View style={styles.columns} testID={`offer-${props.offerId}`}>
    <View style={[spanStyle(3), styles.stack, styles.trader]}>
      <UsernameBadgeV2Point1 offer={props.offer} needShowKycIcon />
      <Reviews offer={props.offer} />
    </View>
    <View style={[spanStyle(3), styles.stack, styles.payment]}>
      <PaymentInfo offer={props.offer} />
      <CompletionTime offer={props.offer} />
    </View>
    <View style={[spanStyle(true), styles.stack]}>
      <Price offer={props.offer} />
      <InReadersMoney offer={props.offer} />
      <MoneyLimits offer={props.offer} />
    </View>
    <View style={[styles.stack, styles.last]}>
      <Action {...props} />
      <Total {...props} />
    </View>
  </View>
);

/**
 * The total stands among the facts here, not below the button as in `Columns`, so the button is
 * alone at the lower right and can wrap onto a line of its own.
 */
const Card = (props: Props) => (
  <View style={styles.card} testID={`offer-${props.offerId}`}>
    <View style={styles.head}>
      <UsernameBadgeV2Point1 offer={props.offer} needShowKycIcon />
      <Reviews offer={props.offer} />
    </View>
    <View style={styles.body}>
      <View style={[styles.stack, styles.facts, asWideAsPrice]}>
        <Price offer={props.offer} />
        <InReadersMoney offer={props.offer} />
        <PaymentInfo offer={props.offer} />
        <MoneyLimits offer={props.offer} />
        <CompletionTime offer={props.offer} />
        <Total {...props} />
      </View>
      <Action {...props} />
    </View>
  </View>
);

/** What a coin costs here, from whom, how it is paid, and whom one can trust. */
export const OfferBodyV2Point1 = (props: Props) =>
  isWeb && props.isLgScreen ? <Columns {...props} /> : <Card {...props} />;

/** A price is never broken inside the number: where text is large, the button gives way. */
const whole = isWeb && ({ whiteSpace: 'nowrap' } as TextStyle);
/**
 * The least room kept for the price on a phone, at normal text size. It grows with the reader's
 * font scale: 185 at scale 1, 277.5 at scale 1.5.
 */
const PRICE_WIDTH = 185;
/**
 * On the web the column starts from zero but can't get narrower than its longest unbreakable
 * piece, which `whole` makes the entire price. Native layout has no 'min-content', so a scaled
 * basis takes its place. When basis, gap and button no longer fit side by side, `flexWrap` in
 * `body` moves the button down.
 */
const asWideAsPrice = isWeb
  ? ({ flexBasis: 0, minWidth: 'min-content' } as unknown as ViewStyle)
  : { flexBasis: PRICE_WIDTH * PixelRatio.getFontScale() };

/**
 * Declared below the components that use it, which works because they read it when they render,
 * after the module has been evaluated.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', alignItems: 'center' },
  card: { gap: 8 },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  body: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 12,
  },
  stack: { gap: 4 },
  facts: { flexGrow: 1, flexShrink: 1 },
  trader: { alignItems: 'flex-start', paddingRight: 12 },
  payment: { paddingRight: 12 },
  last: { alignItems: 'flex-end', paddingLeft: 12 },
  unit: { fontWeight: '400' },
});
