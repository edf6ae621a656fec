import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Drawing } from '@/platform/Drawing';
import { useDrawing } from '@/ui/base/glyph/useDrawing';
import { withComponentMemo } from '@/ui/base/withComponentMemo';

interface SvgIconProps {
  name: string;
  width: number;
  height: number;
  color: string;
  style?: StyleProp<ViewStyle>;
}

/** An icon in its place; neither for a name that there is no drawing of. */
export const SvgIcon = withComponentMemo(({ name, style, ...drawing }: SvgIconProps) => {
  const shapes = useDrawing(name);
  return shapes ? (
    <View style={style}>
      <Drawing name={name} shapes={shapes} {...drawing} />
    </View>
  ) : null;
}, 'SvgIcon');
