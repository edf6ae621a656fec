/*
 * Draws a short word in a rounded label whose colours follow from its type. The look is found in
 * the "status" configuration, and the size decides padding and text type together.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useConfig, useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';
import { VText } from './VText';

export interface StatusProps {
  /** "running", "pending", "completed" or a class that a feature gives. */
  type?: string;
  /**
   * Shown as given: the type chooses only the colours and brings no wording of its own.
   */
  text?: ReactNode;
  size?: 'small' | 'medium';
  testID?: string;
}

/** How something stands, in a word. */
export function Status({ type = 'pending', text, size = 'small', testID }: StatusProps) {
  const colors = useConfigColors();
  const config = useConfig('status');
  // A type the configuration does not know takes the look of `other`, while one that is left out
  // counts as "pending".
  const look = config.types[type] ?? config.other;
  // Small means a padding of 8 by 3 with type l5, medium 12 by 5 with l3.
  const isSmall = size === 'small';
  return (
    <View
      testID={testID}
      style={{
        alignSelf: 'flex-start',
        maxWidth: '100%',
        paddingHorizontal: isSmall ? 8 : 12,
        paddingVertical: isSmall ? 3 : 5,
        borderRadius: 16,
        backgroundColor: getHexColor(colors, look.backgroundColor),
      }}
    >
      <VText type={isSmall ? 'l5' : 'l3'} bold color={look.color}>
        {text}
      </VText>
    </View>
  );
}
