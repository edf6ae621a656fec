import { type ReactNode, useContext } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '../../classic/Icon';
import { VTextWrapper } from '../../classic/VTextWrapper';
import { type AnyColor, colorValue } from '../palette';
import { ModalTitleContext } from './ModalTitleContext';
import { useModalSide } from './useModalSide';

interface TitleBarProps {
  title?: ReactNode;
  /** Without it there is no way out in the bar. */
  onClose?: () => void;
  color?: AnyColor;
  backgroundColor?: AnyColor;
}

/** The upper edge of a modal: what it is about, and the way out. */
export const TitleBar = ({ title, onClose, color = 'text900', backgroundColor }: TitleBarProps) => (
  <View style={[styles.bar, { padding: useModalSide(), backgroundColor: colorValue(backgroundColor) }]}>
    <View {...useNaming(title)} testID="modal-dialog-title" style={styles.title}>
      <VTextWrapper size={20} bold color={color}>
        {title}
      </VTextWrapper>
    </View>
    {onClose && (
      <View style={styles.close}>
        <Icon
          testID="dialog-close"
          accessibilityLabel={translate('close')}
          icon="cancel-1"
          size={24}
          color="gray-darker"
          onClick={onClose}
        />
      </View>
    )}
  </View>
);

/** A title names its modal; an empty one only keeps its place. */
function useNaming(title: ReactNode) {
  const id = useContext(ModalTitleContext);
  return title === ' ' ? undefined : ({ id, role: 'heading', 'aria-level': 2 } as ViewProps);
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, paddingBottom: 8 },
  title: { flex: 1, minHeight: 28, justifyContent: 'center' },
  close: { marginTop: 2 },
});
