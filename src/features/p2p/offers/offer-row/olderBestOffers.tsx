/*
 * Draws a best offer for the two older generations: OfferBody on one side and, if there is
 * something to press, ActionOfferItem on the other. Both take the same props and hand the same
 * onClick to the row and to the button. Without onClick the action is left out and the row does
 * nothing; when blacklisted, the button stays but is disabled, and the row loses its handler.
 */
import { View } from 'react-native';
import { Surface } from '@/ui/base/Surface';
import { AutoStackedInlineList } from '@/ui/classic/AutoStackedInlineList';
import { RowWithThickLeftBorder } from '@/ui/classic/RowWithThickLeftBorder';
import { ActionOfferItem } from './ActionOfferItem';
import { type BestOfferDrawingProps, ID, pressArea, styles } from './bestOfferFrame';
import { OfferBody } from './OfferBody';
import { PaymentInfo } from './PaymentInfo';
import { takeLabel } from './takeLabel';
import { usualSeconds } from './usualTime';

/**
 * On the reader's own offer takeLabel is left out, since nobody buys from or sells to themselves;
 * the button then has no label besides its title.
 */
export const Classic = (props: BestOfferDrawingProps) => {
  const { offer, offerId, displayTotalAmount, tradeType, btnTradeTitle, onClick, blacklisted } = props;
  return (
    <RowWithThickLeftBorder testID={ID} onClick={blacklisted ? undefined : onClick} isShortcut>
      <AutoStackedInlineList testID={`offer-${offerId}`}>
        <AutoStackedInlineList.Item grow>
          <OfferBody offer={offer} displayTotalAmount={displayTotalAmount} />
        </AutoStackedInlineList.Item>
        {onClick && (
          <AutoStackedInlineList.Item shrink={false} testID={`offer-action-${offerId}`}>
            <ActionOfferItem
              accessibilityLabel={props.isOwn ? undefined : takeLabel(props.tradeType, props.offer)}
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
 * On a large screen both halves are equally wide and the action stands at the top. Otherwise they
 * share the width 3 to 2 and the action moves to the bottom. The time passed on is null for an
 * offer paid by wallet.
 */
export const V2 = (props: BestOfferDrawingProps) => {
  const { offer, offerId, displayTotalAmount, tradeType, btnTradeTitle, onClick, blacklisted, isLgScreen } = props;
  return (
    <Surface {...pressArea(props)} testID={ID} style={styles.card}>
      <View style={styles.ends} testID={`offer-${offerId}`}>
        <View style={{ flex: isLgScreen ? 1 : 3 }}>
          <OfferBody offer={offer} displayTotalAmount={displayTotalAmount} />
        </View>
        {onClick && (
          <View
            style={isLgScreen ? { flex: 1, alignSelf: 'flex-start' } : { flex: 2, alignSelf: 'flex-end' }}
            testID={`offer-action-${offerId}`}
          >
            <ActionOfferItem
              accessibilityLabel={props.isOwn ? undefined : takeLabel(props.tradeType, props.offer)}
              time={usualSeconds(offer)}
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
