import { Drawing } from '@/platform/Drawing';
import { COLORS } from '../kit/config/colors';
import { LOGO_FIELD, LOGOS } from './glyph/logos';
import { useDrawing } from './glyph/useDrawing';
import { withComponentMemo } from './withComponentMemo';

export interface SvgIconProps {
  name: string;
  width: number;
  height: number;
  color?: string;
}

/** An icon or logo of the shell; nothing for a name that there is no drawing of. */
export const SvgIcon = withComponentMemo(({ name, width, height, color }: SvgIconProps) => {
  const logo = LOGOS[name];
  const icon = useDrawing(logo ? 'menu' : name);
  const shapes = logo?.shapes ?? icon;
  if (!shapes) return null;
  return (
    <Drawing
      name={name}
      shapes={shapes}
      field={logo && LOGO_FIELD}
      lineWidth={logo && 2.5}
      width={width}
      height={height}
      color={color ?? logo?.color ?? COLORS.text800}
    />
  );
}, 'SvgIcon');
