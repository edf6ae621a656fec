/*
 * Draws a text in a row, with a removal icon after it when `isRemovable` is set. `isLink` changes
 * the colour alone and adds no press handler. The tag does not hide itself: the owner has to drop
 * it when `onRemove` is called.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { translate } from '@/i18n/translate';
import { classStyle } from '../base/classStyle';
import { Icon } from '../components/Icon';
import { VText } from '../components/VText';

export interface TagProps {
  text: ReactNode;
  isLink?: boolean;
  isRemovable?: boolean;
  /**
   * Reached only through the icon, so it has no effect unless `isRemovable` is set too.
   */
  onRemove?: () => void;
}

/** Websites only: a word that stands for a choice, and may be taken away. */
export const Tag = ({ text, isLink, isRemovable, onRemove }: TagProps) => (
  <View style={[{ flexDirection: 'row', alignItems: 'center' }, classStyle('tag')]}>
    <VText size={16} color={isLink ? 'primaryA' : 'base'}>
      {text}
    </VText>
    {isRemovable && (
      <View style={{ marginLeft: 8 }}>
        <Icon icon="cancel-1" size={16} color="secondary" accessibilityLabel={translate('delete')} onClick={onRemove} />
      </View>
    )}
  </View>
);
