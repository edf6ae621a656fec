/*
 * Lists what an order consists of, as labelled facts with a note below, and works out nothing
 * itself. OrderConfirmDialog passes in the figures, the total and the note already chosen for the
 * kind of order.
 */
import { View } from 'react-native';
import { type Amount, formatCoinAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import type { NftOrderType } from '../records';

interface OrderSummaryProps {
  /**
   * Part of the translation key for the total's label, so each type needs its own text, such as
   * project.market.sell-dialog.total-order-price.
   */
  type: NftOrderType;
  /**
   * Without a limit, `price` is that of all the NFTs together. The row with the price per NFT is
   * then left out.
   */
  isLimitOrder: boolean;
  content: string;
  quantity: Amount;
  price: Amount;
  totalOrderPrice: Amount | undefined;
  /** What the user should know before they confirm. */
  note: string;
}

const usdt = (amount: Amount | undefined) => `${formatCoinAmount(amount, 'usdt', { showDash: true })} USDT`;

export function OrderSummary({
  type,
  isLimitOrder,
  content,
  quantity,
  price,
  totalOrderPrice,
  note,
}: OrderSummaryProps) {
  const t = useArtuvoTranslate();
  return (
    <View style={{ gap: 16 }}>
      <Facts>
        <Fact label={translate('project')}>{content}</Fact>
        <Fact label={t('project.order-book.amount-nfts')}>{formatCoinAmount(quantity, 'usdt', { precision: 0 })}</Fact>
        {isLimitOrder && <Fact label={t('project.info.about.price-per-nft')}>{usdt(price)}</Fact>}
        <Fact label={t(`project.market.${type}-dialog.total-order-price`)} testID="order-total">
          {usdt(totalOrderPrice)}
        </Fact>
      </Facts>
      <VText color="text600">{note}</VText>
    </View>
  );
}
