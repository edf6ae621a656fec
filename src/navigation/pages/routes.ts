/*
 * Gives each route name its address and access; satisfies checks the entries against RoutesMap and
 * still keeps their exact keys.
 */
import type { RoutesMap } from '@/core/location/records';

const forUsers = { access: 'user' } as const;
const _fiat = { access: 'user', noSEO: true } as const;

/** Small helpers of the app itself. */
export const routes = {
  'root.qrcode': { url: '/qrcode', data: { access: 'user', title: 'scan_qr_code', noTitle: true } },
  'root.fiatPartnerNetworkView': { url: '/fiat-partner-network-view', data: forUsers },
} satisfies RoutesMap;
