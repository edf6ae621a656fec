import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** The window as it was when the app started; drawings are made for a width of 375. */
export const DIMENS = { CONTENT_WIDTH: width, CONTENT_HEIGHT: height, CONTENT_SCALE: width / 375 };
