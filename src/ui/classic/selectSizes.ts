import type { VButtonProps } from './VButton';

type Size = 'xs' | 'md' | 'lg';

/** The sizes of a dropdown: button, icon, text, the room beside the text, and the label of the field. */
export const sizeMap: Record<Size, [NonNullable<VButtonProps['size']>, number, number, number, Size]> = {
  xs: ['xs', 14, 13, 12, 'xs'],
  md: ['md', 16, 14, 16, 'md'],
  lg: ['lg', 18, 16, 16, 'lg'],
};
