/*
 * Lays out a message as avatar, gap, content and a wide gap at the far end, in the direction that
 * prefs give. With row-reverse the same children run the other way, so the avatar and the wide gap
 * change sides without a second layout. The whole row can be pressed, but only if onOpen is given.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { useConfigColors } from '@/ui/kit/config/ConfigProvider';
import { getHexColor } from '@/ui/kit/config/getHexColor';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import type { MessagePrefs } from './prefs';

interface MessageRowProps {
  prefs: MessagePrefs;
  /** Of the writer. */
  name?: string;
  /** Shows the picture at its full size. */
  onOpen?(): void;
  children: ReactNode;
}

/** A row that begins at its writer's side and never reaches the other one. */
export function MessageRow({ prefs: { flexDirection, avatarBgColor }, name, onOpen, children }: MessageRowProps) {
  const content = (
    <>
      <UserAvatar name={name} bgColor={avatarBgColor} />
      <Space size="2x" horizontal />
      {children}
      <Space size="12x" horizontal />
    </>
  );
  const style = [styles.row, { flexDirection }];
  if (!onOpen) return <View style={style}>{content}</View>;
  return (
    <Pressable role="button" aria-label={translate('chat_open_picture')} onPress={onOpen} style={style}>
      {content}
    </Pressable>
  );
}

/**
 * Spreading the name splits it into code points, so an emoji at its start stays whole where
 * name[0] would give half of a surrogate pair. The name linh gives L, and an empty or missing name
 * gives a question mark.
 */
const UserAvatar = withComponentMemo(({ name = '', bgColor }: { name?: string; bgColor?: string }) => {
  const backgroundColor = getHexColor(useConfigColors(), bgColor);
  // Hidden from screen readers, which would otherwise read out a lone letter before the message.
  return (
    <View aria-hidden style={[styles.avatar, { backgroundColor }]}>
      <VText type="l3" bold>
        {[...name][0]?.toUpperCase() ?? '?'}
      </VText>
    </View>
  );
}, 'UserAvatar');

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', justifyContent: 'flex-start' },
  avatar: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
});
