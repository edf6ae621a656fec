/*
 * Puts the withdrawal screen together around one Formik form. useWithdrawalForm supplies the form,
 * the props for the fields and the data that waits for confirmation. The type of withdrawal picks
 * the fields, and the summary and the submit button get the same props. Once there is awaiting
 * data, a dialog opens over the form, and its answer goes back through confirm or release.
 */
import { FormikProvider } from 'formik';
import { type ComponentProps, type ComponentType, useState } from 'react';
import { FormFields } from '@/ui/shared/fields/FormFields';
import { UnlessMoneyStopped } from '../../../money-stopped';
import { ConfirmWithdrawalDialog, DerivativesDisclaimerDialog } from '../dialogs';
import {
  CreateVoucherForm,
  DonateToPhoneNumberForm,
  DonateToUsernameForm,
  LuckyMoneyForm,
  WithdrawalToWalletForm,
} from '../fields';
import type { ModeFormProps } from '../fields/props';
import { SubmitButtonForm } from '../fields/SubmitButtonForm';
import type { WithdrawalType } from '../records';
import { WithdrawCoinFrame } from '../screens/WithdrawCoinFrame';
import { Summary } from './Summary';
import { type FirstChoices, useWithdrawalForm } from './useWithdrawalForm';
import { WaySwitch } from './WaySwitch';

/**
 * The Record type makes the compiler ask for a form whenever a type is added. Two types share one
 * form, which tells them apart by withdrawalType.
 */
const forms: Record<WithdrawalType, ComponentType<ModeFormProps>> = {
  withdraw_to_wallet: WithdrawalToWalletForm,
  derivative_withdrawal: WithdrawalToWalletForm,
  donate_to_username: DonateToUsernameForm,
  donate_to_phone_number: DonateToPhoneNumberForm,
  lucky_money: LuckyMoneyForm,
  create_voucher: CreateVoucherForm,
};

/** Sends a coin out of the user's wallet, in any of the ways there are. Nothing leaves before the last look. */
export function WithdrawalCreateView(first: FirstChoices) {
  const { form, fields, groups, chooseWay, awaiting, savesAddress, confirm, release } = useWithdrawalForm(first);
  const { coinCurrency, withdrawalType } = fields;
  // The type is also the key of the rendered form. Without it React would keep
  // WithdrawalToWalletForm mounted between its two types, along with any state inside.
  const ModeForm = forms[withdrawalType];
  return (
    <FormikProvider value={form}>
      <FormFields>
        <WithdrawCoinFrame
          coinCurrency={coinCurrency}
          nextStep={
            <UnlessMoneyStopped>
              <SubmitButtonForm {...fields} />
            </UnlessMoneyStopped>
          }
        >
          <WaySwitch {...{ groups, withdrawalType }} onChange={chooseWay} />
          <ModeForm key={withdrawalType} {...fields} />
          <Summary {...fields} />
        </WithdrawCoinFrame>
        {awaiting && (
          <LastLook
            data={awaiting}
            {...{ coinCurrency, withdrawalType, savesAddress }}
            onConfirm={confirm}
            onClose={release}
          />
        )}
      </FormFields>
    </FormikProvider>
  );
}

/** Who sends to a derivatives exchange reads first what can happen there. */
function LastLook(props: ComponentProps<typeof ConfirmWithdrawalDialog>) {
  // The starting value is taken once per mount. The parent unmounts this when awaiting is cleared,
  // so the disclaimer is read anew for the next withdrawal.
  const [hasRead, setRead] = useState(props.withdrawalType !== 'derivative_withdrawal');
  return hasRead ? (
    <ConfirmWithdrawalDialog {...props} />
  ) : (
    <DerivativesDisclaimerDialog onConfirm={() => setRead(true)} onClose={props.onClose} />
  );
}
