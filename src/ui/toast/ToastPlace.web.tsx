import type { CSSProperties, ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { ZINDEXES } from '../base/palette';

/** Over the page and all that lies on it, and outside of it: a modal keeps the page from being used. */
export const ToastPlace = ({ children }: { children: ReactNode }) =>
  createPortal(<div style={place}>{children}</div>, document.body);

const place: CSSProperties = { position: 'fixed', top: 0, left: 0, right: 0, zIndex: ZINDEXES.toast };
