/*
 * Pairs a button with the dialog that it opens: the open flag lives here, while the form and its
 * saving belong to the dialog. Once the dialog reports a successful update, the investment is
 * fetched again by its ref, so that the page gets the record with the new limits.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { fetchInvestment } from '../actions';
import InvestAutoClose from '../auto-close';
import type { InvestmentRecord } from '../records';

/** The way to the limits at which an investment closes by itself. */
export function AutoCloseLimits({ investment }: { investment: InvestmentRecord }) {
  const dispatch = useDispatch();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button
        type="light"
        size="small"
        fullWidth
        title={translate('investment_set_limits')}
        onPress={() => setOpen(true)}
      />
      <InvestAutoClose
        investment={investment}
        isOpen={isOpen}
        onCloseModal={() => setOpen(false)}
        callbackWhenUpdateSuccess={() => void dispatch(fetchInvestment({ ref: investment.ref }))}
      />
    </>
  );
}
