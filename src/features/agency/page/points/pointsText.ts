import { formatCurrency } from '@/core/amounts';

/** Points as they are read: 2.5. A rate of nothing for a point gives none that could be named. */
export const pointsText = (points: number) => formatCurrency(points, 2, { strip: true }) || '–';
