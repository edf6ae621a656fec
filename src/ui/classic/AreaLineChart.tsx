/*
 * Draws a series of numbers as a line over a filled area, scaled to the width that layout reports.
 * The first render has width 0 and draws nothing; `onLayout` then stores the real width and the
 * next render draws.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Drawing } from '@/platform/Drawing';
import { COLORS } from '../kit/config/colors';

export interface AreaLineChartProps {
  data: number[];
  height?: number;
  stroke?: string;
  fill?: string;
}

/** The course of a price at a glance, without axes. */
export function AreaLineChart({
  data,
  height = 48,
  stroke = COLORS.primaryA,
  fill = COLORS.violet50,
}: AreaLineChartProps) {
  const [width, setWidth] = useState(0);
  const lowest = Math.min(...data);
  // A flat series has range 0, so 1 stands in to avoid dividing by zero.
  const range = Math.max(...data) - lowest || 1;
  // A little air, or the line would be cut at its peaks.
  const place = (value: number, index: number) =>
    `${round((index / (data.length - 1)) * width)} ${round(2 + (1 - (value - lowest) / range) * (height - 4))}`;
  // For [10, 20, 15] at width 100 and height 48 this gives "M0 46L50 2L100 24": y grows downwards,
  // so the highest value gets the smallest y.
  const line = `M${data.map(place).join('L')}`;
  return (
    <View aria-hidden style={{ height }} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && data.length > 1 && (
        <Drawing
          field={{ width, height }}
          width={width}
          height={height}
          color={stroke}
          lineWidth={1.5}
          shapes={[
            ['path', { d: `${line}L${width} ${height}L0 ${height}Z`, fill, stroke: 'none' }],
            ['path', { d: line }],
          ]}
        />
      )}
    </View>
  );
}

const round = (length: number) => Math.round(length * 10) / 10;
