import { View } from 'react-native';
import { getCurrentCoins } from '@/core/amounts';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { H2 } from '@/ui/classic/H2';
import { Hr } from '@/ui/classic/Hr';
import { PlainText } from '@/ui/classic/PlainText';
import { useLgScreen } from '@/ui/kit/config/screens';
import type { OfferRecord } from '../../records';
import { OfferDetailsTable } from './OfferDetailsTable';
import { hasTooLittleLeft, type Obstacle } from './obstacle';
import { SharingButtons } from './SharingButtons';

interface DetailsTableProps {
  offer: OfferRecord;
  obstacle?: Obstacle;
  /** Given a limit that was pressed. */
  onAmountChange(amount: string): void;
}

/** What there is to know about an offer, as the first generation of the market has it. */
export function DetailsTable({ offer, obstacle, onAmountChange }: DetailsTableProps) {
  const isLgScreen = useLgScreen();
  const isEmpty = hasTooLittleLeft(offer);
  return (
    <View style={{ gap: 16 }}>
      {isEmpty && (
        <Alert variant="warning">
          <PlainText bold color="warning">
            {translate('offer_detail_total_smaller_than_min_amount', {
              coin_currency: offer.coin_currency.toUpperCase(),
            })}
          </PlainText>
        </Alert>
      )}
      <OfferDetailsTable
        offer={offer}
        coin={getCurrentCoins().coin}
        obstacle={isEmpty ? undefined : obstacle}
        onAmountChange={onAmountChange}
      />
      {!isLgScreen && !!offer.terms_of_trade && (
        <View>
          <H2>{translate('offer_terms')}</H2>
          <PlainText>{offer.terms_of_trade}</PlainText>
        </View>
      )}
      {!isLgScreen && <Hr size="none" />}
      <SharingButtons offer={offer} />
    </View>
  );
}
