import { type SyntheticEvent, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import InText from 'react-native-web/dist/exports/Text/TextAncestorContext';
import { coverScreen, findOpener } from './coverScreen.web';
import type { ScreenLayerProps } from './screenLayerRecord';

/** Lies over the whole screen, and over the layers that were there before, until it is taken away. */
export function ScreenLayer({ leaves = false, onBack, children }: ScreenLayerProps) {
  const element = useRef<HTMLDivElement>(null);
  const back = useRef(onBack);
  back.current = onBack;
  // Asked while drawing: afterwards a field of the layer itself may already have the focus.
  const [opener] = useState(findOpener);
  useLayoutEffect(() => {
    if (!leaves && element.current) return coverScreen(element.current, opener, () => back.current?.());
  }, [leaves, opener]);

  return createPortal(
    <div ref={element} style={surface} {...ownEvents}>
      {/* A text that opens it gives its font to texts inside: here nothing of it is around them. */}
      <InText value={false}>{children}</InText>
    </div>,
    document.body,
  );
}

/** To React the layer stands inside what opened it, such as a row that can be pressed. */
const keep = (event: SyntheticEvent) => event.stopPropagation();
const ownEvents = { onClick: keep, onKeyDown: keep };

const surface = { position: 'fixed', inset: 0, zIndex: 1000, display: 'flex', flexDirection: 'column' } as const;
