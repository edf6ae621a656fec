import type { RoutesMap } from '@/core/location/records';

/** Small helpers of the app itself. */
export const utilityRoutes = {
  'root.qrcode': { url: '/qrcode', data: { access: 'user', title: 'scan_qr_code' } },
  'root.rateOurApp': { url: '/rate-our-app', data: { noSEO: true } },
} satisfies RoutesMap;

/** Pieces of the user interface, one by one, for test builds. */
export const testRoutes = {
  'root.tesUI.common': { url: '/test-ui/commons' },
  'root.tesUI.modal': { url: '/test-ui/modals' },
  'root.tesUI.atoms': { url: '/test-ui/atoms' },
  'root.tesUI.videoModal': { url: '/test-ui/video-modal' },
} satisfies RoutesMap;
