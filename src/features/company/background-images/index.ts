/** Pictures behind places of the app, which the operator changes by itself. */
export { BackgroundImagesView } from './BackgroundImagesView';
export { backgroundImagesFeature } from './feature';
