import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectUserP2PV2Enabled } from '@/core/session';
import { selectBankNames } from '@/features/wallet/bank-accounts/local-bank';
import { loadBanks } from '@/features/wallet/bank-accounts/local-bank/actions';
import { translate } from '@/i18n';
import { TransferBankForm, TransferBankFormV2 } from './TransferBankForm';

/** Stands for a bank that is not in the list. */
const OTHER = 'Other';

interface AskTransferBankProps {
  /** Where the offer is: its money is sent from a bank of that country, wherever the buyer reads. */
  countryCode: string;
  /** The bank that the buyer has named before. */
  knownBank?: string;
  /** An empty text when nothing was chosen. */
  onConfirmTransferBank(transferBank: string): void;
}

/** The buyer says which bank the money comes from, so that the exchange can find a matching account of the seller. */
export function AskTransferBank({ countryCode, knownBank = '', onConfirmTransferBank }: AskTransferBankProps) {
  const dispatch = useDispatch();
  const bankNames = useSelector(selectBankNames(countryCode));
  const [selectedBankName, setSelectedBankName] = useState(knownBank);
  useEffect(() => void dispatch(loadBanks({ countryCode })), [dispatch, countryCode]);

  const bankNameDropdownItems = [...bankNames, OTHER].map(name => ({
    value: name,
    label: name === OTHER ? translate('other_bank') : name,
  }));
  const Form = useSelector(selectUserP2PV2Enabled) ? TransferBankFormV2 : TransferBankForm;
  return <Form {...{ selectedBankName, setSelectedBankName, bankNameDropdownItems, onConfirmTransferBank }} />;
}
