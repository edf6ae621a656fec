import { useMemo, useState } from 'react';
import { isNativeApp } from '@/platform/target';

interface HoverProps {
  onHoverIn: () => void;
  onHoverOut: () => void;
}

/** What to spread on a pressable element, and whether the pointer is over it. Fingers don't hover. */
export function useHover(): [HoverProps | undefined, boolean] {
  const [hovered, setHovered] = useState(false);
  const props = useMemo(() => ({ onHoverIn: () => setHovered(true), onHoverOut: () => setHovered(false) }), []);
  return isNativeApp ? [undefined, false] : [props, hovered];
}
