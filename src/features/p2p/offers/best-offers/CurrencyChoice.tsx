import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { ChoiceList } from '@/ui/base/menu/ChoiceList';
import { useSheet } from '@/ui/base/modal/useSheet';
import { BottomSheet } from '@/ui/kit/BottomSheet';

interface CurrencyChoiceProps {
  isOpened: boolean;
  closeModal(): void;
  /** The coin and the money that one can count in. */
  currencies: string[];
  current: string;
  onSelect(currency: string): void;
}

/** In coins or in money: how somebody counts what they want to trade. */
export const CurrencyChoice = ({ isOpened, closeModal, currencies, current, onSelect }: CurrencyChoiceProps) => (
  <BottomSheet ref={useSheet(isOpened)} title={translate('quick_amount_in')} onClose={closeModal}>
    <ChoiceList
      options={currencies.map(value => ({ value, label: displayCurrency(value) }))}
      isChosen={currency => currency === current}
      onPress={currency => {
        onSelect(currency);
        closeModal();
      }}
    />
  </BottomSheet>
);
