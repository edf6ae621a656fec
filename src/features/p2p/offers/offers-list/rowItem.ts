import { sendEventLog } from '@/core/analytics';
import type { Amount } from '@/core/market/records';
import { inSeries } from '@/i18n';
import { isBuilt, type RouteAction } from '@/navigation';
import { namesIn } from '../offer-price';
import { usualSeconds } from '../offer-row/usualTime';
import type { OfferScope, OfferType, OwnOffer } from '../records';

export interface OfferItemProps {
  offer: OwnOffer;
  offerScope?: OfferScope;
  isOfferCreator?: boolean;
  /** The offer is still being written: nothing leads away from it. */
  preview?: boolean;
  /** The reader may not trade. */
  blacklisted?: boolean;
  /** The list shows no buttons. */
  readonly?: boolean;
  /** Drawn like the best offers for an amount, whatever the reader's generation. */
  showInBestOffer?: boolean;
  isLandingPage?: boolean;
  isNarrow?: boolean;
  /** Opens the owner's short way to another price; without it there is none. */
  setShowQuickEdit?(isShown: boolean): void;
  stateGo?(route: RouteAction): void;
}

/** What the older rows show of an offer. */
export interface RowItem {
  offerLocalState: OwnOffer;
  preview: boolean;
  offerType: OfferType;
  /** Of one trade, in coins. */
  maxAmount: Amount;
  totalAmount: Amount;
  coinCurrency: string;
  isOfferCreator: boolean;
  isLandingPage: boolean;
  setShowQuickEdit?(isShown: boolean): void;

  paymentMethod: string;
  currency: string;
  bankName?: string;
  giftCardType: string;
  displayFiatWalletInfo: boolean;
  displayCompletionTime: boolean;
  tradeCompletionTime?: number | null;

  /** There is something that the reader can do with it. */
  displayCounterOfferType: boolean;
  /** What the reader does: buys from who sells. */
  counterOfferType: OfferType;
  handleClickOffer(): void;
  readonly: boolean;
  blacklisted: boolean;
  stateGo?(route: RouteAction): void;
}

export function rowItemOf(props: OfferItemProps): RowItem {
  const { offer, preview = false, isOfferCreator = false, isLandingPage = false, readonly = false, stateGo } = props;
  const { id, canonical_name: canonical } = offer;
  return {
    offerLocalState: offer,
    preview,
    offerType: offer.offer_type,
    maxAmount: offer.max_amount,
    totalAmount: offer.total_amount,
    coinCurrency: offer.coin_currency,
    isOfferCreator,
    isLandingPage,
    setShowQuickEdit: props.setShowQuickEdit,

    paymentMethod: inSeries(namesIn(offer.payment_method)),
    currency: offer.currency,
    bankName: offer.bank_name,
    giftCardType: inSeries(namesIn(offer.gift_card_type)),
    displayFiatWalletInfo: offer.payment_method === 'fiat_wallet',
    displayCompletionTime: usualSeconds(offer) !== null,
    tradeCompletionTime: usualSeconds(offer),

    displayCounterOfferType:
      !preview && (!isOfferCreator || props.offerScope === 'public') && isBuilt('root.offerDetails'),
    counterOfferType: offer.offer_type === 'sell' ? 'buy' : 'sell',
    handleClickOffer() {
      sendEventLog('p2p_taker_select_offer', { offer_id: id });
      stateGo?.({ type: 'root.offerDetails', payload: { id, canonical } });
    },
    readonly,
    blacklisted: props.blacklisted ?? false,
    stateGo,
  };
}
