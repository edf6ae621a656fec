/*
 * Holds the Formik state of a new investment and the step that confirms it. `useKeptInvestment`
 * supplies the starting values, a valid submit copies the values into `seen`, and
 * `ConfirmInvestment` works on that copy until it is closed.
 */
import { Formik } from 'formik';
import { useState } from 'react';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { ConfirmInvestment } from '../confirm/ConfirmInvestment';
import type { InvestmentValues } from './calculations';
import { InvestmentFormView } from './InvestmentFormView';
import { onValidate } from './onValidate';
import { useKeptInvestment } from './useKeptInvestment';

interface Props {
  coin: string;
  counterCoin: string;
}

/** What was typed before a refusal, or before a login, stands there again. */
export function InvestmentForm({ coin, counterCoin }: Props) {
  const { kept, confirmed } = useKeptInvestment(coin);
  /** The form as it was when its button was pressed. */
  const [seen, setSeen] = useState<InvestmentValues>();
  // Formik takes its initial values when it mounts, so it must wait for the lookup. Each new
  // lookup passes through here again and thereby resets the form.
  if (kept === undefined) return <Skeleton rows={4} rowHeight={90} />;
  const { counterAmount = '', marginLeverage = 1 } = kept ?? {};
  return (
    <>
      <Formik<InvestmentValues>
        initialValues={{ baseCoin: coin, counterAmount, marginLeverage, baseAmount: '', userOpenCounterAmount: '' }}
        validate={onValidate}
        onSubmit={setSeen}
      >
        <InvestmentFormView counterCoin={counterCoin} />
      </Formik>
      <ConfirmInvestment
        values={seen}
        counterCoin={counterCoin}
        onConfirm={confirmed}
        onClose={() => setSeen(undefined)}
      />
    </>
  );
}
