import type { Shape } from '@/platform/drawingRecord';

/** The exchange's name in lines, five times as wide as it is high. */
const WORDMARK: Shape[] = [
  [
    'path',
    {
      d: 'M2 5l5 10 5-10M15 15l5-10 5 10M17 11.5h6M29 15V5l8 10V5M41 5h10M46 5v10M69 15V5h4.5a3 3 0 0 1 0 6H69M73 11l4 4M82 5v10M87 5l9 10M96 5l-9 10',
    },
  ],
  ['ellipse', { cx: 60, cy: 10, rx: 5, ry: 5 }],
];

export const LOGO_FIELD = { width: 100, height: 20 };

export const LOGOS: Record<string, { shapes: Shape[]; color: string }> = {
  'vantorix-full-logo': { shapes: WORDMARK, color: '#FFFFFF' },
  'zorv-purple-logo': { shapes: WORDMARK, color: '#8442A6' },
  'zorv-white-logo': { shapes: WORDMARK, color: '#FFFFFF' },
};
