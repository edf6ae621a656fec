/*
 * Turns shapes, given as pairs of element name and attributes, into react-native-svg elements
 * inside one Svg. Colour, line width and round ends are set on the Svg and hold for a shape unless
 * its own attributes say otherwise. In a right-to-left layout, icons named in SIDEWAYS_ICONS are
 * mirrored.
 */
import { type ComponentType, createElement } from 'react';
import { I18nManager } from 'react-native';
import Svg, { Circle, Ellipse, Line, Path, Polygon, Polyline, Rect } from 'react-native-svg';
import type { DrawingProps, Shape } from './drawingRecord';
import { SIDEWAYS_ICONS } from './sidewaysIcons';

/**
 * The components take different props, so the cast lets createElement pair any name with its
 * attributes.
 */
const ELEMENTS = {
  path: Path,
  circle: Circle,
  ellipse: Ellipse,
  rect: Rect,
  line: Line,
  polyline: Polyline,
  polygon: Polygon,
} as unknown as Record<Shape[0], ComponentType<Shape[1]>>;

/** Draws lines and surfaces in one colour. */
export const Drawing = ({
  name = '',
  shapes,
  field = { width: 24, height: 24 },
  width,
  height,
  color,
  lineWidth = 1.75,
}: DrawingProps) => (
  <Svg
    width={width}
    style={I18nManager.isRTL && SIDEWAYS_ICONS.includes(name) ? mirrored : undefined}
    height={height}
    viewBox={`0 0 ${field.width} ${field.height}`}
    color={color}
    fill="none"
    stroke={color}
    strokeWidth={lineWidth}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    {shapes.map(([element, attributes], at) => createElement(ELEMENTS[element], { key: at, ...attributes }))}
  </Svg>
);

/** A list, as the browser's types of this package ask for one. */
const mirrored = [{ transform: [{ scaleX: -1 }] }];
