/*
 * Chooses between two price lines by whether the user has the P2P V2 flag. Each line is a
 * component of its own, so its hooks run only while it is the one shown.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getSymbolByFiat, isFiatToken } from '@/core/amounts';
import { selectUserP2PV2Enabled } from '@/core/session';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { AutoWrappedInlineList } from '@/ui/classic/AutoWrappedInlineList';
import { useMdScreen } from '@/ui/kit/config/screens';
import { OfferPrice } from '../offer-price';
import type { OfferRecord } from '../records';
import { OfferedTokenRate } from './OfferedTokenRate';
import { OfferPriceWrapper } from './OfferPriceWrapper';
import { PaymentInfo } from './PaymentInfo';

interface OfferItemBasicInfoProps {
  offer: OfferRecord;
}

/**
 * A fiat token shows its fixed rate, any other coin its price. From medium screens on, the payment
 * method joins the same wrapping list.
 */
const Classic = withComponentMemo(({ offer }: OfferItemBasicInfoProps) => {
  const isMdScreen = useMdScreen();
  return (
    <AutoWrappedInlineList itemHorizontalSpacing="xs" itemVerticalSpacing="xs">
      {isFiatToken(offer.coin_currency) ? (
        <OfferedTokenRate offer={offer} />
      ) : (
        <OfferPrice offer={offer} currencyColor="secondary" />
      )}
      {isMdScreen && <PaymentInfo offer={offer} isMdScreen />}
    </AutoWrappedInlineList>
  );
}, 'OfferItemBasicInfo');

/**
 * `OfferPriceWrapper` makes the choice between token rate and price here, so this line only adds
 * the currency's symbol.
 */
const V2 = withComponentMemo(({ offer }: OfferItemBasicInfoProps) => {
  // Looked up again only when the currency changes, not for each new offer object.
  const symbolFiat = useMemo(() => getSymbolByFiat(offer.currency), [offer.currency]);
  return <OfferPriceWrapper offer={offer} symbolFiat={symbolFiat} hiddenSuffix />;
}, 'OfferItemBasicInfo');

/** The price line of an offer. The newest views have their own. */
export const OfferItemBasicInfo = (props: OfferItemBasicInfoProps) =>
  useSelector(selectUserP2PV2Enabled) ? <V2 {...props} /> : <Classic {...props} />;
