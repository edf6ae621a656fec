import { action } from '@/core/store/action';

/** Somebody followed a picture of the operator: which one, and in which language it was. */
export const countClick = action<{ place: string; language: string }>('vantorix/click-statistics/COUNT_CLICK');
