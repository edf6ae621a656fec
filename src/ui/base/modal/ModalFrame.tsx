import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useBottomSpace } from '@/platform/edges';
import { Body } from '../../kit/Body';
import { Button, type ButtonProps } from '../../kit/Button';
import { COLORS } from '../../kit/config/colors';
import { TitleBar } from './TitleBar';
import { useModalSide } from './useModalSide';

interface ModalFrameProps {
  /** No title bar without it; " " gives an empty one. */
  title?: ReactNode;
  /** Stands in the title bar. */
  onClose?: () => void;
  /** Without a word about it the body scrolls when it has to, unless the height is fixed. */
  scroll?: boolean;
  hasFixedHeight?: boolean;
  bodyStyle?: StyleProp<ViewStyle>;
  actionButtons?: ButtonProps[];
  noFooterBorder?: boolean;
  children?: ReactNode;
}

/** Title, body and buttons of a kit modal. The buttons stay in sight, however long the body is. */
export function ModalFrame({
  title,
  onClose,
  hasFixedHeight = false,
  scroll = !hasFixedHeight,
  bodyStyle,
  actionButtons = [],
  noFooterBorder,
  children,
}: ModalFrameProps) {
  const side = useModalSide();
  const bottom = useBottomSpace(16);
  const hasButtons = actionButtons.length > 0;
  return (
    <>
      {title !== undefined && title !== null && <TitleBar title={title} onClose={onClose} />}
      <Body
        scroll={scroll}
        fixedHeight={hasFixedHeight}
        style={[
          // The space of single sides would win over a caller's one `padding`.
          StyleSheet.flatten(bodyStyle)?.padding === undefined && {
            paddingHorizontal: side,
            paddingTop: title ? 8 : side,
            paddingBottom: hasButtons ? 16 : bottom,
          },
          bodyStyle,
        ]}
      >
        {children}
      </Body>
      {hasButtons && (
        <View
          style={[styles.buttons, !noFooterBorder && styles.line, { paddingHorizontal: side, paddingBottom: bottom }]}
        >
          {actionButtons.map((button, index) => (
            <View key={button.testID ?? index} style={[styles.button, button.wider && styles.wider]}>
              <Button fullWidth {...button} />
            </View>
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8, paddingTop: 16 },
  line: { borderTopWidth: 1, borderTopColor: COLORS.gray100 },
  button: { flex: 1 },
  wider: { flex: 1.5 },
});
