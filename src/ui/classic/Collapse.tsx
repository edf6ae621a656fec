/*
 * Shows or removes its children with a layout animation. Closed children are unmounted and lose
 * their state.
 */
import { useEffect, useState } from 'react';
import { LayoutAnimation, View } from 'react-native';
import { movement } from '@/platform/movement';
import type { CollapseProps } from './collapseProps';
import { VTextWrapper } from './VTextWrapper';

/** Unfolds what it holds, whatever its height. */
export function Collapse({ open = false, duration = 300, testID, children }: CollapseProps) {
  const [isShown, setShown] = useState(open);
  // `configureNext` applies to the next layout change, so it has to come before `setShown`; the
  // other way round relies on timing.
  useEffect(() => {
    if (movement(duration)) LayoutAnimation.configureNext(LayoutAnimation.create(duration, 'easeOut', 'opacity'));
    setShown(open);
  }, [open, duration]);
  return (
    <View testID={testID} style={{ overflow: 'hidden' }}>
      {isShown && <VTextWrapper>{children}</VTextWrapper>}
    </View>
  );
}
