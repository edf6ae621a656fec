import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled } from '@/core/session';
import { translate } from '@/i18n';
import { CheckBox } from '@/ui/kit/CheckBox';
import { type DisputeReason, ReasonList, type ReasonsProps } from './ReasonList';

const PAID = 'had_payment';

/**
 * What can be wrong for a buyer, who also says that there is a receipt and that the price is not the matter. Of a gift card
 * there is none: whoever gave one must not believe that they can't open a dispute.
 */
export function BuyerDispute({ isCard, onReason }: ReasonsProps) {
  const isNewer = useSelector(selectUserP2PV2Enabled);
  const [chosen, setChosen] = useState<DisputeReason>();
  const [hasReceipt, setHasReceipt] = useState(false);
  const [isSerious, setIsSerious] = useState(false);

  const isProven = isNewer || isCard || chosen?.value !== PAID || hasReceipt;
  const reason = isSerious && isProven ? chosen?.label : undefined;
  useEffect(() => onReason(reason), [reason, onReason]);

  const reasons: DisputeReason[] = [
    isNewer && !isCard
      ? { value: PAID, label: translate('dispute_trade_already_paid_with_successful_remittance_receipt') }
      : {
          value: PAID,
          label: translate('dispute_trade_already_paid'),
          confirmation: !isCard && (
            <CheckBox
              testID="has-receipt"
              title={translate('dispute_have_successful_remittance_receipt')}
              checked={hasReceipt}
              disabled={chosen?.value !== PAID}
              onPress={() => setHasReceipt(!hasReceipt)}
            />
          ),
        },
    { value: 'buyer_info_not_correct', label: translate('dispute_trade_information_payment_is_incorrect') },
  ];
  return (
    <View style={styles.questions}>
      <ReasonList reasons={reasons} chosen={chosen?.value} onChoose={setChosen} />
      <CheckBox
        testID="not-to-negotiate"
        title={translate('dispute_trade_dispute_not_to_negotiate')}
        checked={isSerious}
        onPress={() => setIsSerious(!isSerious)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ questions: { gap: 12 } });
