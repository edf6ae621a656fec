import type { StyleProp, ViewStyle } from 'react-native';

export interface CodeScannerProps {
  /** The text of a QR code that the camera sees; told once as long as it sees the same. */
  onScan: (text: string) => void;
  /** The camera cannot be used: refused, missing or taken by another app. */
  onFail?: (error: Error) => void;
  /** A screen in the background lets go of the camera. */
  isActive?: boolean;
  style?: StyleProp<ViewStyle>;
}
