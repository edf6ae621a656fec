/*
 * Connects the slippage dialog to the swap form's state. Typed text is dispatched for validation,
 * its verdict is read back through the error selectors, and saving dispatches the new tolerance.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { DEFAULT_SLIPPAGE_TOLERANCE } from '../../rules/constants';
import { setSlippageTolerance, validateSlippageTolerance } from '../state/actions';
import { selectSwapFormError, selectSwapFormSlippageTolerance } from '../state/selectors';
import { SlippageToleranceDialog } from './SlippageToleranceDialog';

/** How far the price may move before a swap is called off. It is drawn as long as it is open. */
export function SlippageToleranceDialogContainer({ onClose }: { onClose(): void }) {
  const dispatch = useDispatch();
  const slippageTolerance = useSelector(selectSwapFormSlippageTolerance);
  // Checks the saved value on opening, so the verdict shown belongs to it and not to a draft
  // abandoned earlier. `void` keeps the effect from returning dispatch's result, which React would
  // take for a cleanup.
  useEffect(() => void dispatch(validateSlippageTolerance(slippageTolerance)), []);
  return (
    <SlippageToleranceDialog
      {...{ onClose, slippageTolerance }}
      defaultSlippageTolerance={DEFAULT_SLIPPAGE_TOLERANCE}
      setSlippageTolerance={value => void dispatch(setSlippageTolerance(value))}
      validateSlippageTolerance={value => void dispatch(validateSlippageTolerance(value))}
      message={useSelector((state: RootState) => selectSwapFormError(state, 'slippageToleranceMessage'))}
      type={useSelector((state: RootState) => selectSwapFormError(state, 'slippageToleranceType'))}
    />
  );
}
