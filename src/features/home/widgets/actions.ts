/*
 * Defines the three steps of loading the widget: a request, answered by routine.ts with success or
 * error and recorded by the slice.
 */
import { action } from '@/core/store/action';
import type { ProductWidgetData } from './records';

const type = (key: string) => `vantorix/landing/FETCH_PRODUCT_WIDGET__${key}`;

export const fetchProductWidget = {
  request: action(type('REQUEST')),
  requestSuccess: action<{ data: ProductWidgetData }>(type('REQUEST_SUCCESS')),
  requestError: action<{ error: { message: string } }>(type('REQUEST_ERROR')),
};
