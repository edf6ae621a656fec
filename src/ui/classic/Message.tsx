/*
 * Sets the icon for a kind of message beside an optional bold title and the words. Icon and icon
 * colour come from `SIGNALS`; `textColor` reaches only the title and the words.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { isTold } from '../base/isTold';
import type { AnyColor } from '../base/palette';
import type { AlertVariant } from '../base/props';
import { SIGNALS } from '../base/signals';
import { Icon } from './Icon';
import { VTextWrapper } from './VTextWrapper';

export interface MessageProps {
  message?: ReactNode;
  type?: AlertVariant;
  title?: ReactNode;
  textColor?: AnyColor;
  textSize?: number;
}

export const TYPES = Object.keys(SIGNALS) as AlertVariant[];

/** Words with the icon of their kind. */
export function Message({ message, type = 'info', title, textColor = 'base', textSize = 14 }: MessageProps) {
  const { color, icon } = SIGNALS[type];
  // When `isTold` returns true for the message, nothing is drawn, not even the title.
  if (isTold(message)) return null;
  // The icon is 4 larger than the text, so 18 beside the default 14. The text column may shrink,
  // which lets long words wrap beside the icon.
  return (
    <View style={{ flexDirection: 'row', gap: 8 }}>
      <View style={{ marginTop: 1 }}>
        <Icon icon={icon} size={textSize + 4} color={color} />
      </View>
      <View style={{ flexShrink: 1, gap: 4 }}>
        {title && (
          <VTextWrapper size={textSize} bold color={textColor}>
            {title}
          </VTextWrapper>
        )}
        <VTextWrapper size={textSize} color={textColor}>
          {message}
        </VTextWrapper>
      </View>
    </View>
  );
}
