import { useFormik } from 'formik';
import { useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectDailyRemainingQuota, useCoinAccount } from '@/core/accounts';
import { selectIsPhoneNumberVerified, useCurrentUser, useIsWithdrawalWhitelistEnabled } from '@/core/session';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { findSaved, useSavedAddresses } from '../fields/savedAddresses';
import type { WithdrawalType } from '../records';
import { withdrawalCreate } from '../slice';
import { type Faults, faultsOf } from './faultsOf';
import { isWayClosed } from './isWayClosed';
import { type Awaiting, awaitingOf, savingAction, sendingAction } from './requests';
import { sendingOf } from './sendingOf';
import { useOpening } from './useOpening';
import { useReceiver } from './useReceiver';
import { useStaysAll } from './useStaysAll';
import { emptyValues, valuesOf } from './values';
import { offeredWays } from './ways';

export interface FirstChoices {
  coinCurrency: string;
  /** One that is not offered to this user counts as none. */
  withdrawalType?: string;
  /** Whose code was scanned. */
  username?: string;
}

/** The form for sending a coin: what is typed, what follows from it, and what waits for the last look. */
export function useWithdrawalForm({ coinCurrency, withdrawalType: first, username }: FirstChoices) {
  const dispatch = useDispatch();
  const { loading, derivativePartner, ...last } = useSelector(withdrawalCreate.select);
  const available = useCoinAccount(coinCurrency)?.available_balance;
  const leftToday = useSelector((state: RootState) => selectDailyRemainingQuota(state, coinCurrency));
  const isPhoneVerified = useSelector(selectIsPhoneNumberVerified);
  const isWhitelistOn = useIsWithdrawalWhitelistEnabled();
  const groups = offeredWays({ coinCurrency, derivativePartner, isWhitelistOn });
  // Whoever comes back from the confirmation goes on as before.
  const before = last.coinRedirectAfterConfirm === coinCurrency ? last.withdrawalTypeAfterConfirm : null;
  const [wanted, setWanted] = useState(first ?? (username ? 'donate_to_username' : before));
  const withdrawalType: WithdrawalType =
    groups.flatMap(({ ways }) => ways).find(({ type }) => type === wanted)?.type ?? 'withdraw_to_wallet';
  const [chosenLayer, switchLayer] = useState<string | null>(null);
  const [awaiting, setAwaiting] = useState<Awaiting>();
  /** A second press can be faster than the sheet closes. */
  const sent = useRef<Awaiting>(undefined);
  useOpening(coinCurrency);

  const form = useFormik({
    initialValues: { ...emptyValues, receiver_username: username ?? '' },
    validateOnChange: false,
    validateOnBlur: false,
    validate: () => faults,
    // The keyboard can send the form too, while its button is off.
    onSubmit: values =>
      !isPhoneVerified || isWayClosed(sending, derivativePartner)
        ? release()
        : setAwaiting(awaitingOf(values, sending)),
  });
  const { values } = form;
  const sending = sendingOf(values, { coinCurrency, withdrawalType, chosenLayer, available, leftToday });
  useStaysAll(form, sending);
  const own = valuesOf(withdrawalType, values);
  const name = own.receiver_username ?? own.receiver_username_or_email;
  const receiver = useReceiver(name);
  const me = useCurrentUser()?.username;
  const isOwnName = name !== undefined && name === me;
  const isSaved = findSaved(useSavedAddresses(coinCurrency), values, sending) !== undefined;
  const savesAddress = withdrawalType === 'withdraw_to_wallet' && values.saves_address && !isSaved;
  const faults: Faults = {
    ...((receiver === null || isOwnName) && {
      [nameField(own)]: translate(isOwnName ? 'receiver_is_you' : 'receiver_username_unknown'),
    }),
    ...(savesAddress && !values.address_name.trim() && { address_name: translate('input_required') }),
    ...faultsOf(values, sending),
  };

  /** Its fields are new: nothing in them is wrong yet. */
  const chooseWay = (way: WithdrawalType) => {
    setWanted(way);
    void form.setTouched({}, false);
  };
  /** The next coins go elsewhere, perhaps over another network. */
  const resetForm = () => {
    form.resetForm();
    switchLayer(null);
  };
  /** Closing the last look gives the form back. */
  const release = () => {
    setAwaiting(undefined);
    form.setSubmitting(false);
  };
  const confirm = (authyCode?: string) => {
    if (!awaiting || loading || sent.current === awaiting) return;
    sent.current = awaiting;
    const way = { coinCurrency, withdrawalType };
    dispatch(sendingAction(awaiting, { ...way, resetForm, derivativePartner }));
    if (authyCode) dispatch(savingAction(awaiting, way, authyCode, values.address_name));
    release();
  };
  return {
    form,
    fields: { ...sending, faults, receiver: receiver ?? undefined, switchLayer },
    groups,
    chooseWay,
    awaiting,
    savesAddress,
    confirm,
    release,
  };
}

const nameField = (own: ReturnType<typeof valuesOf>) =>
  own.receiver_username === undefined ? 'receiver_username_or_email' : 'receiver_username';
