import { Formik } from 'formik';
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { Amount } from '@/core/amounts';
import { noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { useProjectTitle } from '../../pieces/useProjectTitle';
import { selectProject } from '../../store/projectSlice';
import type { PresalePurchase } from '../records';
import { BidBox } from './BidBox';
import { BuySuccessDialog } from './BuySuccessDialog';
import { PresaleBuyConfirmDialog } from './PresaleBuyConfirmDialog';

export interface BidFormValues {
  quantity: Amount;
  /** In USDT. */
  totalOrderPrice: Amount;
}

const initialValues: BidFormValues = { quantity: 0, totalOrderPrice: 0 };

interface BidFormProps {
  /** Else only what is under way comes to its end: who bought the last ones still reads what they got. */
  isOnSale: boolean;
}

/** Buying NFTs of the project itself. What was typed stays until they are bought. */
export function BidForm({ isOnSale }: BidFormProps) {
  const project = useSelector(selectProject);
  const content = useProjectTitle(project);
  const [wanted, setWanted] = useState<Amount>();
  const [bought, setBought] = useState<PresalePurchase>();
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);
  return (
    <Formik
      key={project.id}
      initialValues={initialValues}
      onSubmit={({ quantity }, { setSubmitting }) => {
        setWanted(quantity);
        setSubmitting(false); // the confirmation sends it
      }}
    >
      {({ resetForm }) => (
        <>
          {isOnSale && <BidBox />}
          <PresaleBuyConfirmDialog
            quantity={wanted}
            isOnSale={isOnSale}
            onClose={() => setWanted(undefined)}
            onBought={purchase => {
              // On a slow line, its buyer may be somewhere else by now.
              if (isGone.current) return noticeSuccess(translate('artuvo_bought'));
              setWanted(undefined);
              setBought(purchase);
              resetForm();
            }}
          />
          <BuySuccessDialog
            isOpen={bought !== undefined}
            onClose={() => setBought(undefined)}
            boughtOrderQuantity={bought?.quantity ?? 0}
            boughtOrderPrice={bought?.total_price ?? 0}
            content={content}
          />
        </>
      )}
    </Formik>
  );
}
