/*
 * Puts the app's three permission questions to the Expo modules and turns each answer into one
 * status word. Both exported functions go through `ask`, which picks the call from a table by the
 * kind of permission and by whether to check or request.
 */
import { Camera } from 'expo-camera';
import * as ImagePicker from 'expo-image-picker';
import * as Notifications from 'expo-notifications';
import type { PermissionService, PermissionStatus, PermissionType } from './records';

interface Answer {
  granted: boolean;
  canAskAgain: boolean;
}
const questions: Record<PermissionType, { check: () => Promise<Answer>; request: () => Promise<Answer> }> = {
  NOTIFICATION: { check: Notifications.getPermissionsAsync, request: () => Notifications.requestPermissionsAsync() },
  CAMERA: { check: Camera.getCameraPermissionsAsync, request: Camera.requestCameraPermissionsAsync },
  PHOTO: {
    check: () => ImagePicker.getMediaLibraryPermissionsAsync(),
    request: () => ImagePicker.requestMediaLibraryPermissionsAsync(),
  },
};

async function ask(type: PermissionType, how: 'check' | 'request'): Promise<PermissionStatus> {
  // A call that fails rejects here and reaches the caller as it is.
  const { granted, canAskAgain } = await questions[type][how]();
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

export const { checkDevicePermission, requestDevicePermission }: PermissionService = {
  checkDevicePermission: type => ask(type, 'check'),
  requestDevicePermission: type => ask(type, 'request'),
};
