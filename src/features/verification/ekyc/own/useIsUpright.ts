import { useWindowDimensions } from 'react-native';

/** Pictures are taken upright: a window that is wider than high has no room for their frames. */
export function useIsUpright() {
  const { width, height } = useWindowDimensions();
  return height >= width;
}
