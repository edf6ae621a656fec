/*
 * Lays an icon and optional text in one row, and makes that row a button only when `onClick` is
 * given. Both forms share the same `content` and `row`, so they look alike.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { itemSpacingMap } from '../base/itemSpacing';
import type { PressHandler } from '../base/props';
import { Icon, type IconProps } from './Icon';
import { VTextWrapper } from './VTextWrapper';

export interface IconWithTextProps {
  icon: string;
  /**
   * Spread last onto the icon, so a `size` or `color` in here wins over `size` and the accent
   * colour.
   */
  iconProps?: Partial<IconProps>;
  /** Text first, icon after. */
  reverse?: boolean;
  spacing?: 'none' | 'xs' | 'sm' | 'md' | 'lg';
  onClick?: PressHandler;
  isImage?: boolean;
  imagePath?: string;
  /** Drawn in the accent colour. */
  isHightLight?: boolean;
  size?: number;
  testID?: string;
  children?: ReactNode;
}

export const SPACINGS = ['none', 'xs', 'sm', 'md', 'lg'] as const;

/** An icon and the words that belong to it. */
export function IconWithText({
  icon,
  iconProps,
  reverse = false,
  spacing = 'sm',
  onClick,
  isImage,
  imagePath,
  isHightLight,
  size,
  testID,
  children,
}: IconWithTextProps) {
  // Shared by icon and text so that they change colour together; spreading undefined adds nothing,
  // which leaves each its own default.
  const accent = isHightLight ? ({ color: 'primaryA' } as const) : undefined;
  // Only null and undefined leave out the text part, so a child of 0 is still shown.
  const content = (
    <>
      <Icon icon={icon} isImage={isImage} imagePath={imagePath} size={size} {...accent} {...iconProps} />
      {children !== null && children !== undefined && (
        <View style={{ flexShrink: 1 }}>
          <VTextWrapper {...accent}>{children}</VTextWrapper>
        </View>
      )}
    </>
  );
  // In `row-reverse` the main axis runs backwards, so `flex-end` is the edge where a plain row
  // begins. The pair therefore stays at the same side in both orders.
  const row = {
    flexDirection: reverse ? ('row-reverse' as const) : ('row' as const),
    justifyContent: reverse ? ('flex-end' as const) : ('flex-start' as const),
    alignItems: 'center' as const,
    gap: itemSpacingMap[spacing],
  };
  if (!onClick)
    return (
      <View testID={testID} style={row}>
        {content}
      </View>
    );
  return (
    <Pressable testID={testID} role="button" onPress={onClick} style={row}>
      {content}
    </Pressable>
  );
}
