/*
 * Two drawings of the same question, from which bank the buyer sends the money. Both share their
 * props and the texts of the frame, and differ in the controls they use. The choice lives in the
 * component around them, which also picks one of the two; confirming hands it the current name.
 */
import { translate } from '@/i18n';
import { SelectDropdownButton } from '@/ui/classic/SelectDropdownButton';
import { VButton } from '@/ui/classic/VButton';
import { Button } from '@/ui/kit/Button';
import { Dropdown } from '@/ui/kit/Dropdown';
import { StepFrame } from '../step-frame';

interface TransferBankFormProps {
  selectedBankName: string;
  setSelectedBankName(name: string): void;
  /**
   * The value is what gets confirmed, the label what is read: "Other" keeps that value while its
   * label is translated.
   */
  bankNameDropdownItems: { value: string; label: string }[];
  /** An empty text when nothing was chosen. */
  onConfirmTransferBank(transferBank: string): void;
}

/**
 * A function and not a constant, so that the texts are translated when a form is drawn and not
 * once when the module loads.
 */
const frame = () => ({
  testID: 'ask-transfer-bank',
  title: translate('choose_transfer_bank'),
  description: translate('choose_transfer_bank_description'),
});

/** As the first generation of the market draws it. */
export const TransferBankForm = (form: TransferBankFormProps) => (
  <StepFrame
    {...frame()}
    nextStep={
      <VButton variant="primary" block onClick={() => form.onConfirmTransferBank(form.selectedBankName)}>
        {translate('button_confirm')}
      </VButton>
    }
  >
    <SelectDropdownButton
      block
      testID="from-bank-name"
      label={translate('deposit_from_bank_name')}
      items={form.bankNameDropdownItems}
      value={form.selectedBankName}
      onSelect={form.setSelectedBankName}
    />
  </StepFrame>
);

/**
 * Takes the same props as the form above, so either can stand in for the other; this one can also
 * search the list.
 */
export const TransferBankFormV2 = (form: TransferBankFormProps) => (
  <StepFrame
    {...frame()}
    nextStep={
      <Button
        fullWidth
        title={translate('button_confirm')}
        onPress={() => form.onConfirmTransferBank(form.selectedBankName)}
      />
    }
  >
    <Dropdown
      testID="from-bank-name"
      showSearch
      placeholder={translate('trade_choose_bank')}
      label={translate('deposit_from_bank_name')}
      options={form.bankNameDropdownItems}
      value={form.selectedBankName}
      onSelect={form.setSelectedBankName}
    />
  </StepFrame>
);
