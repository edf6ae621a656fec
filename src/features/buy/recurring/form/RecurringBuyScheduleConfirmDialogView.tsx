/*
 * Asks the user to confirm a plan, listing its coin, amount, fee and frequency. It has no open
 * flag of its own: a filled plan opens it and clearing the plan closes it. The plan shown is
 * therefore the one that the page holds and sends.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrencyName, formatUniAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { planText } from '../planText';
import { BuyFee } from './BuyFee';
import { type ConfirmationData, isFilled } from './confirmationData';

/**
 * Only the plan is taken, not its setter. The body checks again that it is filled, because its
 * rows, the fee's quote among them, need a complete plan.
 */
interface Props extends Pick<ConfirmationData, 'confirmationData'> {
  title: string;
  handleClose(): void;
  /**
   * The page has to clear the plan here too, as isOpened follows the plan alone.
   */
  handleConfirm(): void;
}

/** Shows once more what will be bought for years. */
export const RecurringBuyScheduleConfirmDialogView = ({
  confirmationData: plan,
  title,
  handleClose,
  handleConfirm,
}: Props) => (
  <ConfirmDialog
    testID="confirm-schedule"
    isOpened={isFilled(plan)}
    title={title}
    confirmText={translate('confirm')}
    cancelText={translate('cancel')}
    onClose={handleClose}
    onConfirm={handleConfirm}
    body={
      isFilled(plan) && (
        <View style={styles.body}>
          <Facts>
            <Fact label={translate('recurring_buy_coin')}>{displayCurrencyName(plan.destination_coin)}</Fact>
            <Fact label={translate('amount_per_period')}>
              {formatUniAmount(plan.repeat_source_amount, plan.source_coin, { unitFormat: 'unit' })}
            </Fact>
            <BuyFee plan={plan} />
            <Fact label={translate('frequency')}>{planText(plan)}</Fact>
          </Facts>
          <VText color="text600">{translate('recurring_buy_price_note')}</VText>
        </View>
      )
    }
  />
);

const styles = StyleSheet.create({ body: { gap: 12 } });
