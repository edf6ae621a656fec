import { VirtualDepositAccount } from '../virtual-account/VirtualDepositAccount';
import { DepositAmountForm, type DepositAmountFormProps } from './DepositAmountForm';

interface DepositInputAmountProps extends Omit<DepositAmountFormProps, 'onFormSubmitted'> {
  /** Everybody there has an account number of their own: whatever arrives at it is theirs. */
  useVirtualDepositAccount: boolean;
  handleAmountInputted: DepositAmountFormProps['onFormSubmitted'];
}

/** Where a deposit begins: with an amount, or with the number to which any amount can be sent. */
export const DepositInputAmount = ({
  useVirtualDepositAccount,
  handleAmountInputted,
  ...form
}: DepositInputAmountProps) =>
  useVirtualDepositAccount ? (
    <VirtualDepositAccount currency={form.currency} />
  ) : (
    <DepositAmountForm {...form} onFormSubmitted={handleAmountInputted} />
  );
