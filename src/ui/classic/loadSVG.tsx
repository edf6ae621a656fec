import type { ComponentType } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { Drawing } from '@/platform/Drawing';
import { useDrawing } from '../base/glyph/useDrawing';
import { ILLUSTRATIONS } from '../base/illustrations';
import { colorValue } from '../base/palette';
import { Spin } from '../kit/Spin';

interface PictureProps {
  width: DimensionValue;
  height: DimensionValue;
  /** Colour of the plain box that stands where no picture is. */
  fill?: string;
}

/** The component that draws the picture of this name, or of the second name when there is none. */
export const loadSVG = (name: string, fallbackName = ''): ComponentType<PictureProps> =>
  function Illustration({ width, height, fill = colorValue('gray') }) {
    const drawing = useDrawing(ILLUSTRATIONS[name] ?? name);
    const instead = useDrawing(drawing === null ? (ILLUSTRATIONS[fallbackName] ?? fallbackName) : name);
    const shapes = drawing ?? instead;
    const size = { width: measure(width), height: measure(height) };
    if (shapes === undefined)
      return (
        <View style={[size, styles.centred]}>
          <Spin />
        </View>
      );
    if (shapes === null) return <View style={[size, { backgroundColor: fill }]} />;
    return (
      <View style={[size, styles.centred]}>
        <View style={[styles.disc, styles.centred]}>
          <Drawing shapes={shapes} width="50%" height="50%" color={colorValue('violet700')} lineWidth={1.25} />
        </View>
      </View>
    );
  };

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  disc: {
    height: '100%',
    maxWidth: '100%',
    aspectRatio: 1,
    borderRadius: 9999,
    backgroundColor: colorValue('violet50'),
  },
});

/** "75" is a size in pixels too. */
const measure = (size: DimensionValue) => (typeof size === 'string' && /^\d+$/.test(size) ? Number(size) : size);
