export { iconList, iconList as iconListNative } from './glyph/useDrawing';
