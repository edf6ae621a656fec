/*
 * Draws a letter on a disc, hidden from screen readers, in the chat colours of its side.
 */
import { View } from 'react-native';
import { disc } from '../base/disc';
import { useConfig, useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';
import { VText } from './VText';

export interface AvatarProps {
  /**
   * Split by code points, so an emoji of two UTF-16 units stays whole; an empty name leaves the
   * disc without a letter.
   */
  name: string;
  mine?: boolean;
}

/** Somebody's first letter. */
export function Avatar({ name, mine }: AvatarProps) {
  const colors = useConfigColors();
  const { myAvatarBgColor, otherAvatarBgColor, avatarLabelType, avatarLabelColor } = useConfig('chatbox');
  return (
    <View
      aria-hidden
      style={[disc(32), { backgroundColor: getHexColor(colors, mine ? myAvatarBgColor : otherAvatarBgColor) }]}
    >
      <VText type={avatarLabelType} color={avatarLabelColor} bold>
        {[...name][0]?.toUpperCase()}
      </VText>
    </View>
  );
}
