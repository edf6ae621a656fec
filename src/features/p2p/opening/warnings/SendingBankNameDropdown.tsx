/*
 * Draws the choice of the sending bank and, when asked to, a box to accept a slow transfer. It
 * keeps no state: the form around it holds both values, decides when the box is needed and whether
 * the user may go on.
 */
import { translate } from '@/i18n';
import { CheckBox } from '@/ui/kit/CheckBox';
import { Dropdown } from '@/ui/kit/Dropdown';
import { VText } from '@/ui/kit/VText';

interface SendingBankNameDropdownProps {
  /**
   * Empty until a bank is chosen.
   */
  buyerSendingBankName: string;
  /**
   * Each name is both value and label, so the form gets back exactly the text that it compares
   * with the offer's banks.
   */
  bankNames: string[];
  onBankNameChange(name: string): void;
  /** The money may take long: the buyer has to know that. */
  needToAcceptPotentialSlowTrade: boolean;
  slowTradeAccepted: boolean;
  /**
   * Gets the new state, the opposite of slowTradeAccepted.
   */
  onAcceptSlowTradeChange(ticked: boolean): void;
}

/** The bank that the money comes from, and what that means. */
export function SendingBankNameDropdown({
  buyerSendingBankName,
  bankNames,
  onBankNameChange,
  needToAcceptPotentialSlowTrade,
  slowTradeAccepted,
  onAcceptSlowTradeChange,
}: SendingBankNameDropdownProps) {
  return (
    <>
      <VText color="text500">{translate('buyer_sending_bank_name_label')}</VText>
      <Dropdown
        testID="sending-bank-name"
        showSearch
        placeholder={translate('trade_choose_bank')}
        options={bankNames.map(name => ({ value: name, label: name }))}
        value={buyerSendingBankName}
        onSelect={onBankNameChange}
      />
      {needToAcceptPotentialSlowTrade && (
        <CheckBox
          testID="understand-to-trade-in-slow"
          checked={slowTradeAccepted}
          onPress={() => onAcceptSlowTradeChange(!slowTradeAccepted)}
          title={translate('buyer_sending_bank_name_confirming_label')}
        />
      )}
    </>
  );
}
