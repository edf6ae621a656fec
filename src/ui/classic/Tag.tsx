/*
 * Shows a text with, on request, an icon that takes it away. No state is kept here: a press on the
 * icon calls `onRemove`, and the tag stays until the parent stops drawing it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { isNativeApp } from '@/platform/target';
import { classStyle } from '../base/classStyle';
import { Icon } from './Icon';
import { PlainText } from './PlainText';

export interface TagProps {
  text: ReactNode;
  isLink?: boolean;
  /**
   * Without this no icon is drawn, so `onRemove` alone has no effect.
   */
  isRemovable?: boolean;
  onRemove?: () => void;
}

/** Websites only: a word that stands for a choice, and may be taken away. */
export const Tag = ({ text, isLink, isRemovable, onRemove }: TagProps) =>
  isNativeApp ? null : (
    <View style={[styles.tag, classStyle('tag')]}>
      <PlainText size={16} color={isLink ? 'primaryA' : 'base'}>
        {text}
      </PlainText>
      {isRemovable && (
        <Icon icon="cancel-1" size={16} color="secondary" accessibilityLabel={translate('delete')} onClick={onRemove} />
      )}
    </View>
  );

const styles = StyleSheet.create({ tag: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
