import { createElement } from 'react';
import type { DrawingProps } from './drawingRecord';

/** Draws lines and surfaces in one colour. The browser does it by itself, so no drawing library is loaded. */
export const Drawing = ({
  name,
  shapes,
  field = { width: 24, height: 24 },
  width,
  height,
  color,
  lineWidth = 1.75,
}: DrawingProps) => (
  <svg
    aria-hidden="true"
    data-name={name}
    width={width}
    height={height}
    viewBox={`0 0 ${field.width} ${field.height}`}
    color={color}
    fill="none"
    stroke="currentColor"
    strokeWidth={lineWidth}
    strokeLinecap="round"
    strokeLinejoin="round"
    style={{ display: 'block', flexShrink: 0 }}
  >
    {shapes.map(([element, attributes], at) => createElement(element, { key: at, ...attributes }))}
  </svg>
);
