import { useEffect, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { movement } from '@/platform/movement';
import { useStaysFor } from '../base/useStaysFor';
import type { CollapseProps } from './collapseProps';
import { VTextWrapper } from './VTextWrapper';

/** Unfolds what it holds, whatever its height: a row of a grid can grow from nothing to its content's size. */
export function Collapse({ open = false, duration = 300, testID, children }: CollapseProps) {
  const time = movement(duration);
  const isDrawn = useStaysFor(open, time);
  const isUnfolded = useFollows(open);
  const fold = {
    display: 'grid',
    gridTemplateRows: isUnfolded ? '1fr' : '0fr',
    transition: `grid-template-rows ${time}ms ease-out`,
  };
  return (
    <View testID={testID} style={fold as unknown as ViewStyle}>
      <View style={{ overflow: 'hidden', minHeight: 0 }}>{isDrawn && <VTextWrapper>{children}</VTextWrapper>}</View>
    </View>
  );
}

/** One drawing later than `open`, so that there is something to grow from. */
function useFollows(open: boolean) {
  const [follows, setFollows] = useState(open);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setFollows(open));
    return () => cancelAnimationFrame(frame);
  }, [open]);
  return follows;
}
