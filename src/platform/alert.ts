/*
 * Hands the alert to React Native, with an empty title when none is given.
 */
import { Alert } from 'react-native';
import type { AlertService } from './records';

export const { showAlert }: AlertService = {
  showAlert: (title, message, buttons) => Alert.alert(title ?? '', message, buttons),
};
