import { siteStorage } from './browserStorage.web';
import type { PermissionService, PermissionStatus, PermissionType } from './records';

const words: Record<PermissionState, PermissionStatus> = { granted: 'granted', denied: 'blocked', prompt: 'denied' };

async function check(type: PermissionType): Promise<PermissionStatus> {
  const set = siteStorage.getItem(`permission:${type}`);
  if (set) return set as PermissionStatus;
  if (type !== 'CAMERA') return 'granted';
  if (!navigator.mediaDevices) return 'unavailable';
  return words[(await navigator.permissions.query({ name: 'camera' })).state];
}

/**
 * Only the camera needs the browser's permission: notifications are banners on the page, and pictures are chosen one by
 * one. Any answer can be set for a test: `localStorage['permission:NOTIFICATION'] = 'denied'`.
 */
export const { checkDevicePermission, requestDevicePermission }: PermissionService = {
  checkDevicePermission: check,
  async requestDevicePermission(type) {
    if (type !== 'CAMERA' || !navigator.mediaDevices) return check(type);
    try {
      const camera = await navigator.mediaDevices.getUserMedia({ video: true });
      for (const track of camera.getTracks()) track.stop();
      return 'granted';
    } catch (error) {
      return (error as DOMException).name === 'NotAllowedError' ? 'blocked' : 'unavailable';
    }
  },
};
