/*
 * Shows the camera and, through the ref, takes a picture cut to what the user saw. pictureArea
 * turns the area on the screen into one of the photo, using the view's size from its last layout,
 * and cropPicture cuts it out.
 */
import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { pictureArea } from './coveredArea';
import { cropPicture } from './cropPicture';
import { forgetFile } from './filePicker';
import type { PictureCameraProps } from './pictureCameraRecord';

/** Takes pictures of documents and faces. The permission for the camera must be there already. */
export function PictureCamera({ ref, facing, style, onReady, onFail }: PictureCameraProps) {
  const camera = useRef<CameraView>(null);
  const view = useRef<LayoutRectangle>(undefined);
  useImperativeHandle(ref, () => ({
    async takePicture(area) {
      if (!camera.current || !view.current) throw new Error('The camera is not open yet.');
      const taken = await camera.current.takePictureAsync({ quality: 0.9, exif: true, shutterSound: false });
      // The layout's x and y are the view's place in its parent, but the area counts from the
      // view's own corner, so they are set to 0.
      const seen = area ?? { ...view.current, x: 0, y: 0 };
      const address = await cropPicture(taken.uri, pictureArea(seen, view.current, taken));
      // This must wait for cropPicture, which reads the uncut file.
      forgetFile({ address: taken.uri });
      // Without a brightness in the EXIF data this is NaN, and light is left out.
      const light = Number(taken.exif?.BrightnessValue);
      return Number.isNaN(light) ? { address } : { address, light };
    },
  }));
  return (
    <View
      style={[styles.camera, style]}
      onLayout={({ nativeEvent }) => {
        view.current = nativeEvent.layout;
      }}
    >
      <CameraView
        ref={camera}
        style={StyleSheet.absoluteFill}
        facing={facing}
        animateShutter={false}
        // Phones find faces only with a module that nobody maintains any more.
        onCameraReady={() => onReady?.(false)}
        onMountError={({ message }) => onFail?.(new Error(message))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ camera: { flex: 1, overflow: 'hidden', backgroundColor: '#000000' } });
