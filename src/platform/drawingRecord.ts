/** A part of a drawing: an element of SVG with its attributes. */
export type Shape = [
  element: 'path' | 'circle' | 'ellipse' | 'rect' | 'line' | 'polyline' | 'polygon',
  attributes: Record<string, string | number>,
];

export interface DrawingProps {
  /** Of an icon: some turn with the direction of reading. */
  name?: string;
  shapes: Shape[];
  /** The field that the shapes are drawn on. */
  field?: { width: number; height: number };
  /** In pixels, or a share of what holds it. */
  width: number | `${number}%`;
  height: number | `${number}%`;
  color: string;
  /** In the field's measure; lines are drawn with it unless a shape says otherwise. */
  lineWidth?: number;
}
