/*
 * Keeps the values of the bank form and the stage it is in. One Formik surrounds both stages, so
 * what was typed or uploaded survives going back and forth. Either stage's button submits the
 * form: all fields are validated first, and then submit opens the proof stage or dispatches
 * verifyBankAccount. The result returns through the store, where a changed rejectedCount leads
 * back to the first stage.
 */
import { Formik, type FormikErrors } from 'formik';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { useUpdate } from '@/core/hooks';
import { isAccountNumber, plainAccountNumber } from '@/core/payment-accounts';
import type { PrivateProfile } from '@/features/p2p/offers/profile/records';
import { translate } from '@/i18n';
import { useStepsInHistory } from '@/navigation';
import { FormFields } from '@/ui/shared/fields/FormFields';
import { verifyBankAccount } from '../actions';
import { bankVerification } from '../slice';
import { BankProof } from './BankProof';
import { BankStep } from './BankStep';
import type { BankFormValues } from './stage';

/** Asks for a bank account in the user's own name. */
export function BankVerificationForm({ profile }: { profile: PrivateProfile }) {
  const dispatch = useDispatch();
  const { doc_country: country = '', real_name: realName } = profile;
  const { bankVerification: verification, supportedBanks } = useSelector(bankVerification.select);
  const { data, submitting, rejectedCount } = verification;
  const needProof = useServerEnv('doc_countries_need_bank_proof', []).includes(country);
  const defaultBankName = useServerEnv('fiat_wallet_default_banks_by_countries', {})[country] ?? '';

  const [isProving, setProving] = useState(false);
  // The name that wasn't right stands in the first stage.
  useUpdate(() => setProving(false), [rejectedCount]);
  useStepsInHistory(isProving ? 2 : 1, () => setProving(false), 'identityStep');

  // Formik takes these up when it mounts, so data that arrives later doesn't overwrite what is
  // being typed. The bank and number of an earlier try are filled in, but the name always starts
  // empty.
  const initial: BankFormValues = {
    bank_name: data?.bank_name ?? defaultBankName,
    account_number: data?.account_number ?? '',
    account_name: '',
    proof_attachment_url: null,
    proofName: '',
  };
  // The file's name is taken out, since it only serves the display and is no part of what is sent.
  const submit = ({ proofName, ...values }: BankFormValues) => {
    // Where a proof is needed, the first submit only moves on. The second comes from the proof
    // stage and reaches the dispatch.
    if (needProof && !isProving) return setProving(true);
    dispatch(verifyBankAccount({ ...values, account_number: plainAccountNumber(values.account_number) }));
  };
  return (
    <Formik initialValues={initial} validate={values => faultsOf(values, country)} onSubmit={submit}>
      {({ submitForm }) => {
        const Stage = isProving ? BankProof : BankStep;
        return (
          <FormFields>
            <Stage
              supportedBanks={supportedBanks.data}
              realName={realName}
              needProof={needProof}
              submitting={submitting}
              onNext={() => void submitForm()}
              onBack={() => setProving(false)}
            />
          </FormFields>
        );
      }}
    </Formik>
  );
}

/**
 * Runs on submit in both stages. A missing proof must not become a fault here, because it would
 * block the first submit and the proof stage would never open; the disabled button in BankProof
 * holds it back instead.
 */
function faultsOf({ bank_name, account_number, account_name }: BankFormValues, country: string) {
  const errors: FormikErrors<BankFormValues> = {};
  if (!bank_name) errors.bank_name = translate('input_required');
  // Blanks alone count as no input. For 'vn', '12' passes this line and is caught by the next.
  if (!account_number.trim()) errors.account_number = translate('input_required');
  else if (!isAccountNumber(account_number, country)) errors.account_number = translate('trade_check_account_number');
  if (!account_name.trim()) errors.account_name = translate('input_required');
  return errors;
}
