/*
 * Tells the buyer what a finished presale purchase brought: the project, the number of NFTs and
 * the total. It keeps no state of its own, so it stays open until the caller's onClose changes
 * isOpen; confirming and closing both run that same callback.
 */
import { View } from 'react-native';
import { type Amount, formatCoinAmount } from '@/core/amounts';
import { translate, withColon } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';

interface BuySuccessDialogProps {
  /**
   * BidForm derives this from having a purchase, and passes 0 for both amounts while there is
   * none.
   */
  isOpen: boolean;
  onClose(): void;
  /**
   * Taken from the server's answer to the purchase, not from what was typed.
   */
  boughtOrderQuantity: Amount;
  /** In USDT, for all of them. */
  boughtOrderPrice: Amount;
  /** The project. */
  content: string;
}

/** What was bought of the project itself. */
export const BuySuccessDialog = ({
  isOpen,
  onClose,
  boughtOrderQuantity,
  boughtOrderPrice,
  content,
}: BuySuccessDialogProps) => (
  <ConfirmDialog
    isOpened={isOpen}
    modalSize="md"
    testID="buy-success-dialog"
    title={translate('project.market.buy-nft')}
    body={
      <View style={{ gap: 12 }}>
        <VText>{translate('artuvo_bought')}</VText>
        <Facts>
          <Fact label={withColon(translate('project'))}>{content}</Fact>
          <Fact label={withColon(translate('project.order-book.amount-nfts'))}>{boughtOrderQuantity}</Fact>
          <Fact
            label={withColon(translate('total_price'))}
          >{`${formatCoinAmount(boughtOrderPrice, 'usdt')} USDT`}</Fact>
        </Facts>
      </View>
    }
    confirmText={translate('continue')}
    // They are bought: nothing here could undo it.
    hideCancelButton
    onConfirm={onClose}
    onClose={onClose}
  />
);
