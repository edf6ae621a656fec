import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { lookAtOrder } from '../../actions';
import { vantorixExpress } from '../../slice';
import { useExpressTrade } from '../VantorixExpressContext';
import { ConfirmOrderDialog } from './ConfirmOrderDialog';
import { DepositFirst } from './DepositFirst';
import { ExpressKycStep } from './ExpressKycStep';
import { useTradeQuota } from './useTradeQuota';

/** What stands between the user and their order: proof of who they are, the money for it, and their word. */
export function NextStep() {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  const { isLooking } = useSelector(vantorixExpress.select);
  const { missing, worth = 0, quote } = useExpressTrade();
  const quota = useTradeQuota();
  const close = () => void dispatch(lookAtOrder(false));
  // Whoever comes back later begins with the form.
  useEffect(() => () => void dispatch(lookAtOrder(false)), [dispatch]);

  if (!isLooking || !isInFront) return null;
  if (quota && worth > Number(quota.daily)) return <ExpressKycStep onClose={close} />;
  if (Number(missing) > 0) return <DepositFirst onClose={close} />;
  return quote ? <ConfirmOrderDialog quote={quote} onClose={close} /> : null;
}
