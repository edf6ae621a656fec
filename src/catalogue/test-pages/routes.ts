import type { RoutesMap } from '@/core/location/records';

/** Pieces of the user interface, one by one, for test builds. */
export const routes = {
  'root.tesUI.common': { url: '/test-ui/commons' },
  'root.tesUI.modal': { url: '/test-ui/modals' },
  'root.tesUI.atoms': { url: '/test-ui/atoms' },
  'root.tesUI.videoModal': { url: '/test-ui/video-modal' },
} satisfies RoutesMap;
