import { View, type ViewStyle } from 'react-native';
import { DOT, type DotProps } from './dotProps';

/** A dot that glides from one colour to the other. */
export const Dot = ({ isActive, color, activeColor }: DotProps) => (
  <View style={[DOT, glide, { backgroundColor: isActive ? activeColor : color }]} />
);

const glide = { transition: 'background-color 200ms ease-out' } as unknown as ViewStyle;
