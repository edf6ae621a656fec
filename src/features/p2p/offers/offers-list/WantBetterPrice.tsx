/*
 * Invites a reader to publish an offer of their own, on the side opposite to the listed ones. The
 * press hands the chosen side to the form for a new offer.
 */
import { translate } from '@/i18n';
import type { RouteAction } from '@/navigation';
import { PlainText } from '@/ui/classic/PlainText';
import { RowWithThickLeftBorder } from '@/ui/classic/RowWithThickLeftBorder';
import { VButton } from '@/ui/classic/VButton';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import type { OfferType } from '../records';

/**
 * The side given here is that of the listed offers, not the one that the reader will publish.
 */
interface WantBetterPriceProps {
  /** What the list holds. */
  offerType: OfferType;
  /** It is empty. */
  noOffer?: boolean;
  /**
   * The button stays in sight but can't be pressed.
   */
  blacklisted?: boolean;
  stateGo(route: RouteAction): void;
}

/** Who finds no good price can name one, and wait for somebody to take it. */
export function WantBetterPrice({ offerType, noOffer, blacklisted, stateGo }: WantBetterPriceProps) {
  // A list of 'sell' offers is read by buyers, so the new offer is a 'buy' one: the testID becomes
  // btn-create-buy-offer and the variant is 'success'.
  const type = offerType === 'buy' ? 'sell' : 'buy';
  return (
    <RowWithThickLeftBorder>
      <VerticalLayout itemSpacing="sm" alignItems="flex-start">
        {!noOffer && <PlainText>{translate('want_better_price')}</PlainText>}
        <VButton
          testID={`btn-create-${type}-offer`}
          variant={offerType === 'sell' ? 'success' : 'danger'}
          disabled={blacklisted}
          onClick={() => stateGo({ type: 'root.offerCreate', payload: { doNotPrefillPendingOffer: true, type } })}
        >
          {translate(type === 'sell' ? 'escrow_create_sell_offer' : 'escrow_create_buy_offer')}
        </VButton>
      </VerticalLayout>
    </RowWithThickLeftBorder>
  );
}
