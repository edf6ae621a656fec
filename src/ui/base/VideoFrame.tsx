import type { ReactNode } from 'react';
import { View } from 'react-native';

/** The place of a video, as wide as its parent and in the shape of a screen. */
export const VideoFrame = ({ children }: { children: ReactNode }) => (
  <View style={{ width: '100%', aspectRatio: 16 / 9, borderRadius: 4, overflow: 'hidden' }}>{children}</View>
);
