import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { PickedFile } from './records';

/** Of a picture: enough to read the small print of a card, and still soon on its way on a slow line. */
export const LONGEST_SIDE = 1600;

export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface Face {
  /** Where it is, in the camera's view. */
  bounds: { origin: { x: number; y: number }; size: { width: number; height: number } };
}

/** It lies on this device until `forgetFile`. */
export type TakenPicture = Pick<PickedFile, 'address' | 'light'>;

export interface PictureCameraHandle {
  /** What the view shows at this moment, or what lies in an area of it. */
  takePicture(area?: Area): Promise<TakenPicture>;
}

export interface PictureCameraProps {
  ref?: Ref<PictureCameraHandle>;
  /** The front looks at whoever holds the phone, and shows them as a mirror does. */
  facing: 'front' | 'back';
  /** Pictures can be taken; `findsFaces` says whether `onFaces` will be told of any. */
  onReady?: (findsFaces: boolean) => void;
  /** Told several times a second, also while there is none. */
  onFaces?: (faces: Face[]) => void;
  /** The camera cannot be used: refused, missing or taken by another app. */
  onFail?: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
}
