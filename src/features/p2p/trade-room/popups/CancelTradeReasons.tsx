/*
 * Shows the questions for somebody who cancels after saying that they paid: one choice of where
 * the money is, and one or two boxes to tick. The choice lives in the parent, which sends it on
 * confirming. The ticks live here, and only their combined result goes up, through an effect.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { translate } from '@/i18n';
import { Radio } from '@/ui/classic/Radio';
import { CheckBox } from '@/ui/kit/CheckBox';
import { VText } from '@/ui/kit/VText';
import { factsOf } from '../now/situation';
import { isPaidInCash } from '../payment-information/rules';
import type { SourceOfMoney, TradeWithRole } from '../records';

interface CancelTradeReasonsProps {
  tradeWithRole: TradeWithRole;
  sourceMoneyOption: SourceOfMoney;
  setSourceMoneyOption(option: SourceOfMoney): void;
  /**
   * Called with false as well, on mounting and when a box is unticked, so the parent can disable
   * its button again.
   */
  setIsValidInfo(isValid: boolean): void;
}

/** Somebody who said that they paid looks for the money first: all of it, and by the message of the transfer. */
export function CancelTradeReasons({
  tradeWithRole,
  sourceMoneyOption,
  setSourceMoneyOption,
  setIsValidInfo,
}: CancelTradeReasonsProps) {
  const [isAmountCorrect, setIsAmountCorrect] = useState(false);
  const [isRefCorrect, setIsRefCorrect] = useState(false);
  const isGiftCard = Boolean(tradeWithRole.trade.gift_card_type);
  // Only a transfer between accounts carries a message to look for; gift cards and cash deposits
  // skip that box.
  const isByTransfer = !isGiftCard && !isPaidInCash(tradeWithRole.trade);
  // The second tick counts only where its box is shown. With the amount ticked alone, a cash
  // deposit is valid, while a bank transfer stays invalid until the message is ticked too.
  const isValid = isAmountCorrect && (!isByTransfer || isRefCorrect);
  // Reports after rendering, since setting the parent's state during this render is not allowed in
  // React. The setter should keep its identity, as one from useState does, or the effect runs on
  // every render.
  useEffect(() => setIsValidInfo(isValid), [isValid, setIsValidInfo]);
  const title = translate(isGiftCard ? 'trade_card_why_unused' : 'trade_where_is_money');
  const options = [
    { value: 'not_sent', label: translate(isGiftCard ? 'trade_card_not_sent' : 'trade_money_not_sent') },
    { value: 'returned', label: translate(isGiftCard ? 'trade_card_not_redeemed' : 'trade_money_returned') },
  ] as const;
  return (
    <View>
      <VText bold>{title}</VText>
      <View role="radiogroup" aria-label={title}>
        {options.map(({ value, label }) => (
          <Radio
            key={value}
            value={value}
            label={label}
            selected={value === sourceMoneyOption}
            onClick={setSourceMoneyOption}
          />
        ))}
      </View>
      <CheckBox
        testID="amount-is-correct"
        title={translate(isGiftCard ? 'trade_card_still_full' : 'trade_see_full_amount', factsOf(tradeWithRole))}
        checked={isAmountCorrect}
        onPress={() => setIsAmountCorrect(!isAmountCorrect)}
      />
      {isByTransfer && (
        <CheckBox
          testID="ref-is-correct"
          title={translate('trade_looked_for_message', { memo: tradeWithRole.banking_memo ?? tradeWithRole.trade.ref })}
          checked={isRefCorrect}
          onPress={() => setIsRefCorrect(!isRefCorrect)}
        />
      )}
    </View>
  );
}
