/*
 * Wraps the table of facts with what follows it: the terms of trade, a rule and the sharing
 * buttons. The terms and the rule are drawn on smaller screens only, since ClassicOffer places the
 * terms itself on large ones.
 */
import { View } from 'react-native';
import { getCurrentCoins } from '@/core/amounts';
import { translate } from '@/i18n';
import { H2 } from '@/ui/classic/H2';
import { Hr } from '@/ui/classic/Hr';
import { PlainText } from '@/ui/classic/PlainText';
import { useLgScreen } from '@/ui/kit/config/screens';
import type { OfferRecord } from '../../records';
import { OfferDetailsTable } from './OfferDetailsTable';
import type { Obstacle } from './obstacle';
import { SharingButtons } from './SharingButtons';

interface DetailsTableProps {
  offer: OfferRecord;
  /**
   * Handed on to the table, which then begins with a row that names the obstacle; nothing else
   * here depends on it.
   */
  obstacle?: Obstacle;
  /** Given a limit that was pressed. */
  onAmountChange(amount: string): void;
}

/** What there is to know about an offer, as the first generation of the market has it. */
export function DetailsTable({ offer, obstacle, onAmountChange }: DetailsTableProps) {
  const isLgScreen = useLgScreen();
  return (
    <View style={{ gap: 16 }}>
      <OfferDetailsTable
        offer={offer}
        coin={getCurrentCoins().coin}
        obstacle={obstacle}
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
