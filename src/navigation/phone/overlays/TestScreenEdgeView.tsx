import { View } from 'react-native';

/** Shows automated tests where the screen ends. */
export const TestScreenEdgeView = ({ position = 'top' }: { position?: string }) => (
  <View testID={`screen-edge-${position}`} style={{ width: 10, height: 10 }} />
);
