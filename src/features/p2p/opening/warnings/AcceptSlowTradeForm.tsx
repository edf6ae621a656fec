import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectBankNames } from '@/features/wallet/bank-accounts/local-bank';
import { loadBanks } from '@/features/wallet/bank-accounts/local-bank/actions';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import type { OfferRecord } from '../../offers/records';
import { StepFrame } from '../step-frame';
import { SendingBankNameDropdown } from './SendingBankNameDropdown';

interface AcceptSlowTradeFormProps {
  offer: OfferRecord;
  onSubmit(buyerSendingBankName: string): void;
}

/** All banks at which the owner of an offer is paid. */
const banksOf = ({ payment_info, bank_name }: OfferRecord) => [
  bank_name,
  ...(payment_info ?? []).flatMap(({ options = [] }) => options.map(one => one.bank_name)),
];

/** Money between two banks can take until the next day here: the buyer says which bank it comes from, and knows it. */
export function AcceptSlowTradeForm({ offer, onSubmit }: AcceptSlowTradeFormProps) {
  const dispatch = useDispatch();
  const countryCode = offer.country_code.toLowerCase();
  const bankNames = useSelector(selectBankNames(countryCode));
  const [bank, setBank] = useState('');
  const [isAccepted, setAccepted] = useState(false);
  useEffect(() => void dispatch(loadBanks({ countryCode })), [dispatch, countryCode]);

  const isSlow = bank !== '' && !banksOf(offer).includes(bank);
  // Without a list there is nothing to choose from, and the trade can open all the same.
  const isReady = bankNames.length === 0 || (bank !== '' && (!isSlow || isAccepted));
  return (
    <StepFrame
      testID="accept-slow-trade"
      title={translate('trade_your_bank')}
      nextStep={<Button fullWidth title={translate('continue')} disabled={!isReady} onPress={() => onSubmit(bank)} />}
    >
      <SendingBankNameDropdown
        buyerSendingBankName={bank}
        bankNames={bankNames}
        onBankNameChange={setBank}
        needToAcceptPotentialSlowTrade={isSlow}
        slowTradeAccepted={isAccepted}
        onAcceptSlowTradeChange={setAccepted}
      />
    </StepFrame>
  );
}
