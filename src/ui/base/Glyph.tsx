import { View } from 'react-native';
import { Drawing } from '@/platform/Drawing';
import { Flag } from '@/platform/Flag';
import { useDrawing } from './glyph/useDrawing';

const FLAG = /^(?:country-flag-icons\/3x2\/)?([A-Z]{2})$/;

interface GlyphProps {
  name: string;
  /** Drawn when there is none of that name. */
  defaultName?: string;
  size: number;
  height?: number;
  color: string;
}

/** The one lookup of icons: drawings by their name, flags by a country's two capitals. */
export function Glyph({ name, ...props }: GlyphProps) {
  const country = FLAG.exec(name)?.[1];
  return country ? <Flag country={country} width={props.size} /> : <NamedGlyph name={name} {...props} />;
}

function NamedGlyph({ name, defaultName = '', size, height = size, color }: GlyphProps) {
  const drawing = useDrawing(name);
  const instead = useDrawing(drawing === null ? defaultName : name);
  const shapes = drawing ?? instead;
  if (!shapes) return <View style={{ width: size, height }} />;
  return <Drawing name={name} shapes={shapes} width={size} height={height} color={color} />;
}
