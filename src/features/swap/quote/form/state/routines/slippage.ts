/*
 * Judges a slippage tolerance in percent and stores a message with its severity beside the form's
 * other errors.
 */
import { put } from 'typed-redux-saga';
import type { Amount } from '@/core/amounts';
import type { ActionOf } from '@/core/store';
import { translate } from '@/i18n';
import { DEFAULT_SLIPPAGE_TOLERANCE } from '../../../rules/constants';
import { setSwapFormInputErrors, type validateSlippageTolerance } from '../actions';

/**
 * Still allowed itself: 50 brings a warning, 50.01 an error.
 */
const MOST = 50;

function faultOf(tolerance: Amount | null | undefined) {
  const percent = Number(tolerance);
  // Null, an empty text, 0 and what is no number all end here, so the comparisons below only see
  // real numbers other than 0.
  if (!percent) return { key: 'slippage_tolerance_required', type: 'danger' } as const;
  if (percent < 0 || percent > MOST) return { key: 'slippage_tolerance_invalid', type: 'danger' } as const;
  if (percent < DEFAULT_SLIPPAGE_TOLERANCE) return { key: 'slippage_tolerance_warning_fail', type: 'warning' } as const;
  if (percent > DEFAULT_SLIPPAGE_TOLERANCE)
    return { key: 'slippage_tolerance_warning_frontrun', type: 'warning' } as const;
}

/** Says what is wrong with a tolerance, or what it may lead to. */
export function* handleValidateSettingSlippageTolerance({ payload }: ActionOf<typeof validateSlippageTolerance>) {
  const fault = faultOf(payload);
  // Both keys are put even when there is no fault, so that an earlier message disappears.
  yield* put(
    setSwapFormInputErrors({
      slippageToleranceMessage: fault && translate(fault.key),
      slippageToleranceType: fault?.type,
    }),
  );
}
