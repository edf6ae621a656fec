/*
 * Turns a notice type into colours from the config and an icon, and draws them in `BaseNotice`.
 */
import { type ReactNode, useState } from 'react';
import { BaseNotice } from '../base/BaseNotice';
import type { AnyColor } from '../base/palette';
import { useConfig, useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';
import { VText } from './VText';

export interface AlertSectionProps {
  type?: 'warning' | 'info' | 'error';
  content?: ReactNode;
  hideIcon?: boolean;
  hideCloseBtn?: boolean;
  testID?: string;
  children?: ReactNode;
}

/**
 * An error borrows the icon of a warning.
 */
const ICONS = { warning: 'warning', info: 'info', error: 'warning' };

/** A coloured notice that can be put away. */
export function AlertSection({ type = 'info', content, hideIcon, hideCloseBtn, testID, children }: AlertSectionProps) {
  const [isClosed, setClosed] = useState(false);
  const colors = useConfigColors();
  const { color, backgroundColor } = useConfig('alertSection').types[type];
  // Stands after the hooks, since React needs the same hooks at every draw. A new mount shows the
  // notice again.
  if (isClosed) return null;
  // Only null or undefined `content` gives way to `children`. A string is wrapped in `VText`
  // below, as React Native takes no bare text in a view.
  const shown = content ?? children;
  return (
    <BaseNotice
      testID={testID}
      color={getHexColor(colors, color) as AnyColor}
      backgroundColor={getHexColor(colors, backgroundColor) as AnyColor}
      icon={hideIcon ? undefined : ICONS[type]}
      onDismiss={hideCloseBtn ? undefined : () => setClosed(true)}
    >
      {typeof shown === 'string' ? <VText>{shown}</VText> : shown}
    </BaseNotice>
  );
}
