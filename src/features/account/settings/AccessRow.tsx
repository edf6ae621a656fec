import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { beforeValue, translate } from '@/i18n';
import { ConfirmButton } from '@/ui/classic/ConfirmButton';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

interface Props {
  name: string;
  note?: string;
  /** What the button does, and what is asked before it does. */
  button: string;
  question: string;
  warning: string;
  disabled: boolean;
  onEnd: () => void;
  testID: string;
  /** What else can be done with it. */
  children?: ReactNode;
}

/** A key or an app that may use the account, and the way to end that. */
export const AccessRow = ({ name, note, button, question, warning, disabled, onEnd, testID, children }: Props) => (
  <View testID={testID} style={styles.row}>
    <View style={styles.words}>
      <VText bold>{name}</VText>
      {note && (
        <VText type="l4" color="text600">
          {note}
        </VText>
      )}
      {children && <View style={styles.more}>{children}</View>}
    </View>
    <ConfirmButton
      buttonProps={{
        variant: 'light',
        size: 'md',
        text: button,
        disabled,
        accessibilityLabel: `${beforeValue(button)}${name}`,
      }}
      modalProps={{
        title: question,
        body: warning,
        confirmText: button,
        cancelText: translate('buttonCancel'),
        modalSize: 'sm',
        onConfirm: onEnd,
      }}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: COLORS.gray200,
  },
  words: { flex: 1 },
  more: { alignItems: 'flex-start' },
});
