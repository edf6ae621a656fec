/*
 * Builds `VerticalNavigation` through `placeholder`, typed as a menu and a main content that share
 * one type of payload.
 */
import type { ComponentType, ReactElement, ReactNode } from 'react';
import { placeholder } from '../pending';

export interface VerticalNavigationProps<Payload = unknown> {
  /** Width of the menu on large screens, in columns out of 12. */
  menuCol?: number;
  Menu: ComponentType<{ setMainContentPayload(payload: Payload): void }>;
  /**
   * The payload can be undefined, as `initialPayload` is optional, so the callback must be able to
   * draw without one. Its setter takes the same type as the menu's.
   */
  renderMainContent(initialPayload: Payload | undefined, setMainContentPayload: (payload: Payload) => void): ReactNode;
  initialPayload?: Payload;
  disableBack?: boolean;
  backText?: string;
  onBack?: () => void;
  testID?: string;
}

export const VerticalNavigation = placeholder<VerticalNavigationProps>('atoms/VerticalNavigation') as <Payload>(
  props: VerticalNavigationProps<Payload>,
) => ReactElement;
