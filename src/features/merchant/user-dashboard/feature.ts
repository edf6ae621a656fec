/*
 * Joins the dashboard's slice and its watching routine into one feature, with the routine wrapped
 * in untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchPaymentGatewayUserDashboard } from './routine';
import { paymentGatewayUserDashboard } from './slice';

export const userDashboardFeature: Feature = {
  slices: [paymentGatewayUserDashboard],
  routines: { paymentGatewayUserDashboard: untilLogout(watchPaymentGatewayUserDashboard) },
};
