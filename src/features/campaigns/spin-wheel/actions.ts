import { action } from '@/core/store/action';
import type { SpinAnswer, WheelCampaign } from './records';

const type = (name: string) => `vantorix/solviraSpinWheel/${name}`;
interface OfWheel {
  entityType: WheelCampaign;
}

/** Spends a turn. The servers draw; the wheel only shows what they drew. */
export const getRandomGift = {
  request: action<OfWheel>(type('getRandomGift__REQUEST')),
  requestSuccess: action<SpinAnswer>(type('getRandomGift__REQUEST_SUCCESS')),
  requestFailure: action(type('getRandomGift__REQUEST_FAILURE')),
};
/** Whether the user has a turn left. */
export const verifyhasWheelOfSpin = {
  request: action<OfWheel>(type('verifyhasWheelOfSpin__REQUEST')),
  requestSuccess: action(type('verifyhasWheelOfSpin__REQUEST_SUCCESS')),
  requestFailure: action(type('verifyhasWheelOfSpin__REQUEST_FAILURE')),
};
/** The servers refused a spin: there was no turn left. */
export const notPermission = action('NOT_PERMISSION');
export const resetRuleUser = action('RESET_RULE_USER');
/** The gift was seen, or its page is left. */
export const resetResultGift = action('DESTROY_RESULT_GIFT');
