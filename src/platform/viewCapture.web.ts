import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Takes a picture of what a view shows and gives the address of the image. Frames of other sites stay white in it. */
export async function captureView(view: RefObject<View | null>): Promise<string> {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { format: 'png', result: 'data-uri' });
}
