/*
 * Looks up the holder of a bank account while its number is typed, and tells the form what came of
 * it. The bank and number pass the checks, a delayed action loads the answer into the store, and
 * the selector brings it back on a later render. From there the name goes out through onFound, and
 * useSaveOnceNamed finishes a save that was waiting for it.
 */
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { useDebounce } from '@/core/hooks';
import { isAccountNumber, plainAccountNumber } from '@/core/payment-accounts';
import { selectBankAccountHolder } from '../local-bank';
import { loadBankAccountName } from '../local-bank/actions';
import { shouldAutoPopulateBankAccountName } from './shouldAutoPopulateBankAccountName';
import { type AccountHolderForm, useSaveOnceNamed } from './useSaveOnceNamed';

interface Account {
  countryCode: string;
  bankName?: string;
  accountNumber?: string;
  isInFiatDepositOrWithdrawal?: boolean;
  form: AccountHolderForm;
  /** Given nothing when the name of before belonged to another account. */
  onFound(name: string): void;
}

export type HolderLookup = 'looking' | 'unknown' | undefined;

/** Asks the bank whose account it is, once its number is whole, and hands over the name. */
export function useAccountHolder({
  bankName = '',
  accountNumber = '',
  isInFiatDepositOrWithdrawal,
  form,
  onFound,
  ...account
}: Account): HolderLookup {
  const dispatch = useDispatch();
  const countryCode = account.countryCode.toLowerCase();
  const bankAccountNumber = plainAccountNumber(accountNumber);
  const canAsk = shouldAutoPopulateBankAccountName({
    countryCode,
    isInFiatDepositOrWithdrawal,
    bankNameFormValue: bankName,
    indianBanks: useServerEnv('indian_banks'),
    countryCurrencies: useServerEnv('country_currencies'),
    fiatWalletBanksEnv: useServerEnv('fiat_wallet_banks'),
    countryBankAccountResolving: useServerEnv('country_bank_account_resolving'),
  });
  const asks = canAsk && Boolean(bankName) && isAccountNumber(bankAccountNumber, countryCode);
  const ask = useDebounce((asked: Parameters<typeof loadBankAccountName>[0]) => {
    dispatch(loadBankAccountName(asked));
  }, 500);
  // Whoever opens the form again has a name already: only what is typed now is asked about.
  const before = useRef(`${bankName} ${bankAccountNumber}`);
  // Once true it stays true, also when somebody types the first account back in.
  const wasTyped = useRef(false);
  wasTyped.current ||= before.current !== `${bankName} ${bankAccountNumber}`;
  const isTyped = wasTyped.current;
  useEffect(() => {
    if (asks && isTyped) ask({ countryCode, bankName, bankAccountNumber });
  }, [ask, asks, isTyped, countryCode, bankName, bankAccountNumber]);

  const holder = useSelector(selectBankAccountHolder(countryCode, bankAccountNumber));
  const name = asks && isTyped ? holder?.result?.bank_account_name : undefined;
  // Callers may pass a new function on each render; the ref lets the effect call the latest
  // without running again for it.
  const found = useRef(onFound);
  found.current = onFound;
  // Starts true for a form that opens with a number, so the first change clears the name of the
  // old account. After one clearing it is false, and a name typed by hand is not wiped.
  const hasName = useRef(canAsk && bankAccountNumber !== '');
  useEffect(() => {
    if (!isTyped) return;
    if (name || hasName.current) found.current(name ?? '');
    hasName.current = Boolean(name);
  }, [name, isTyped]);
  // An answer in the store without a name means unknown; no answer yet means looking.
  const lookup = !asks || !isTyped || name ? undefined : holder ? 'unknown' : 'looking';
  useSaveOnceNamed(form, lookup === 'looking', name);
  return lookup;
}
