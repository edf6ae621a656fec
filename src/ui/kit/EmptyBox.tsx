/*
 * Shows a centred icon and a message, with a small light button below when there is a title for
 * it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Glyph } from '../base/Glyph';
import type { PressHandler } from '../base/props';
import { Button } from './Button';
import { useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';
import { VText } from './VText';

export interface EmptyBoxProps {
  title?: ReactNode;
  /**
   * Without it no button is drawn.
   */
  btnTitle?: ReactNode;
  /**
   * Reaches the button alone; pressing the icon or the message does nothing, and without
   * `btnTitle` this handler is never used.
   */
  onPress?: PressHandler;
  testID?: string;
}

/** Says that there is nothing yet, and how to get something. */
export const EmptyBox = ({ title, btnTitle, onPress, testID }: EmptyBoxProps) => (
  <View testID={testID} style={{ alignItems: 'center', gap: 12, paddingVertical: 24, paddingHorizontal: 16 }}>
    <Glyph name="empty" size={40} color={getHexColor(useConfigColors(), 'violet200')} />
    <VText color="text600" align="center" style={{ maxWidth: '100%' }}>
      {title}
    </VText>
    {btnTitle && <Button type="light" size="small" title={btnTitle} onPress={onPress} />}
  </View>
);
