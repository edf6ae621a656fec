import { type ReactNode, useContext } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '../../components/Icon';
import { VTextWrapper } from '../../components/VTextWrapper';
import { useMdScreen } from '../../kit/config/screens';
import { type AnyColor, colorValue } from '../palette';
import { ModalTitleContext } from './ModalTitleContext';

export interface TitleBarProps {
  title?: ReactNode;
  /** Without it there is no way out in the bar. */
  onClose?: () => void;
  color?: AnyColor;
  backgroundColor?: AnyColor;
}

/** The upper edge of a modal: what it is about, and the way out. */
export const TitleBar = ({ title, onClose, color = 'text900', backgroundColor }: TitleBarProps) => (
  <View style={[styles.bar, useMdScreen() && styles.wide, { backgroundColor: colorValue(backgroundColor) }]}>
    <View id={useContext(ModalTitleContext)} testID="modal-dialog-title" {...heading} style={styles.title}>
      <VTextWrapper size={20} bold color={color}>
        {title}
      </VTextWrapper>
    </View>
    {onClose && (
      <Icon
        testID="dialog-close"
        accessibilityLabel={translate('close')}
        icon="cancel-1"
        size={24}
        color="gray-darker"
        onClick={onClose}
      />
    )}
  </View>
);

const heading = { role: 'heading', 'aria-level': 2 } as ViewProps;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 8,
  },
  wide: { paddingHorizontal: 24, paddingTop: 24 },
  title: { flex: 1, minHeight: 28, justifyContent: 'center' },
});
