/*
 * Draws one row: an optional icon, the content at flexible width, and a cross that closes the
 * notice when `onDismiss` is given. Nothing at all is rendered, not even the coloured block, when
 * `isTold(children)` holds.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '../classic/Icon';
import { isTold } from './isTold';
import { type AnyColor, colorValue } from './palette';

interface BaseNoticeProps {
  /**
   * Colours the leading icon only; the cross keeps its own grey, and the content brings its own
   * text colour.
   */
  color: AnyColor;
  backgroundColor: AnyColor;
  /** Stands before the content. */
  icon?: string;
  /** Gives the notice a way out. */
  onDismiss?: () => void;
  testID?: string;
  children?: ReactNode;
}

/** A coloured block that says something about what stands around it. */
export const BaseNotice = ({ color, backgroundColor, icon, onDismiss, testID, children }: BaseNoticeProps) =>
  isTold(children) ? null : (
    <View testID={testID} style={[styles.block, { backgroundColor: colorValue(backgroundColor) }]}>
      {icon && <Icon icon={icon} size={20} color={color} />}
      <View style={styles.content}>{children}</View>
      {onDismiss && (
        <Icon accessibilityLabel={translate('close')} icon="close" size={20} color="text500" onClick={onDismiss} />
      )}
    </View>
  );

/**
 * The content's `minHeight` equals the icon size of 20, so a single short line is centred beside
 * the icons.
 */
const styles = StyleSheet.create({
  block: { flexDirection: 'row', gap: 8, paddingVertical: 12, paddingHorizontal: 16, borderRadius: 4 },
  content: { flex: 1, justifyContent: 'center', minHeight: 20 },
});
