import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** Takes a picture of what a view shows and gives the address of the image. */
export const captureView = (view: RefObject<View | null>): Promise<string> => captureRef(view, { format: 'png' });
