import type { Amount } from '@/core/amounts';
import type { RouteMatch } from '@/core/location/records';
import { action } from '@/core/store/action';
import type {
  MirvaloOption,
  SwapAmountName,
  SwapInputErrors,
  SwapInputName,
  SwapInputValues,
  SwapOrderType,
  SwapPageState,
  SwapQuoteFigures,
} from './records';

const type = (name: string) => `vantorix/Swap/Form/${name}`;

/** The form opens with what its address says, or else with what was last done here. */
export const initSwapFormStatus = action<Pick<RouteMatch, 'params'>>(type('INIT_SWAP_FORM_STATUS'));
export const clearSwapFormStatus = action(type('CLEAR_SWAP_FORM_STATUS'));
/** Takes what is given and leaves the rest. */
export const setSwapFormStatus = action<SwapPageState | undefined>(type('SET_SWAP_FORM_STATUS'));
export const setSwapFormLoaded = action<boolean>(type('SET_SWAP_FORM_LOADED'));
export const setSwapFormCountry = action<string | null>(type('SET_SWAP_FORM_COUNTRY'));

export const setSwapFormOrderType = action<SwapOrderType>(type('SET_SWAP_FORM_ORDER_TYPE'));
export const setSwapFormSourceCoin = action<{ selectedCoin: string; destinationCoin?: string }>(
  type('SET_SWAP_FORM_SOURCE_COIN'),
);
export const setSwapFormDestinationCoin = action<string>(type('SET_SWAP_FORM_DESTINATION_COIN'));
/** Somebody picked what to swap; the destination gives way when it cannot be reached from there. */
export const setSourceCoinFromDialog = action<{ selectedCoin: string }>(type('SET_SOURCE_COIN_FROM_DIALOG'));
/** Turns the pair round. */
export const swapFormRequestSwapCoinAction = action(type('REQUEST_SWAP_COIN'));

export const setSwapFormInputValues = action<SwapInputValues>(type('SET_SWAP_FORM_INPUT_VALUES'));
export const setSwapFormInputTouched = action<Partial<Record<SwapInputName, boolean>>>(
  type('SET_SWAP_FORM_INPUT_TOUCHED'),
);
/** The amount that somebody typed last; the other one is worked out from it. */
export const setSwapFormLastAmountInputName = action<SwapAmountName>(type('SET_SWAP_FORM_LAST_AMOUNT_INPUT_NAME'));
export const setSwapFormInputErrors = action<SwapInputErrors>(type('SET_SWAP_FORM_INPUT_ERRORS'));
/** Checks these values, and those of the fields for what is absent. */
export const validateSwapForm = action<SwapInputValues | undefined>(type('VALIDATE_SWAP_FORM'));

/** A quote arrived. One that no longer belongs to what stands in the fields changes nothing. */
export const setSwapFormCalculatedData = action<SwapQuoteFigures>(type('SET_SWAP_FORM_CALCULATED_DATA'));
/** Fills in the market's price, unless the user named one of their own. */
export const swapFormRequestCalcLimitSwapRateAction = action(type('REQUEST_CALC_LIMIT_SWAP_RATE'));

/** In per cent. Checking does not keep the value, keeping does not check it. */
export const setSlippageTolerance = action<number>(type('SET_SLIPPAGE_TOLERANCE'));
export const validateSlippageTolerance = action<Amount | null | undefined>(type('VALIDATE_SLIPPAGE_TOLERANCE'));

export const setSwapFormShowChart = action<boolean>(type('SET_SWAP_FORM_SHOW_CHART'));

/** Offers the sister product's coins, after a moment, beside those that are there already. */
export const addUpMirvalo = action<{ coinsToSwap: string[] }>(type('ADD_UP_MIRVALO'));
export const clearMirvalo = action(type('CLEAR_MIRVALO'));
export const setMirvaloOptions = action<MirvaloOption[]>(type('SET_MIRVALO_OPTIONS'));
