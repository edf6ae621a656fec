import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { ControlFrame } from '../base/field/ControlFrame';
import { FieldBox } from '../base/field/FieldBox';
import { TextEntry, type TextEntryProps } from '../base/field/TextEntry';
import type { PressHandler } from '../base/props';
import { Icon } from '../components/Icon';
import { useConfig } from './config/ConfigProvider';
import { VText, type VTextProps } from './VText';

export interface InputProps extends Omit<TextEntryProps, 'name' | 'style'> {
  label?: ReactNode;
  labelProps?: Partial<VTextProps>;
  /** Elements inside the field. */
  left?: ReactNode;
  right?: ReactNode;
  id?: string;
  size?: 'sm' | 'md' | 'lg';
  /** What is wrong, shown under the field. */
  error?: ReactNode;
  /** A note under the field; with `onPressInfo` there is an icon that tells more. */
  info?: ReactNode;
  onPressInfo?: PressHandler;
}

/** A line of text with its label. */
export function Input({
  label,
  labelProps,
  left,
  right,
  nativeID,
  id = nativeID,
  size = 'md',
  error,
  info,
  onPressInfo,
  ...entry
}: InputProps) {
  const config = useConfig('input');
  return (
    <ControlFrame
      label={
        label && (
          <VText type={config.labelType} color={config.labelColor} bold style={styles.label} {...labelProps}>
            {label}
          </VText>
        )
      }
      error={
        error && (
          <VText type="l4" color={config.errorColor} style={styles.note}>
            {error}
          </VText>
        )
      }
      help={info && <Info text={info} onPress={onPressInfo} />}
    >
      <FieldBox height={config.height[size]} left={left} right={right} isDisabled={entry.disabled}>
        <TextEntry {...entry} name={id} />
      </FieldBox>
    </ControlFrame>
  );
}

const Info = ({ text, onPress }: { text: ReactNode; onPress?: PressHandler }) => (
  <View style={[styles.note, styles.info]}>
    <VText type="l5" color="text500" style={styles.words}>
      {text}
    </VText>
    {onPress && <Icon icon="info" size={16} accessibilityLabel={translate('information')} onClick={onPress} />}
  </View>
);

const styles = StyleSheet.create({
  label: { marginBottom: 6 },
  note: { marginTop: 6 },
  info: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  words: { flexShrink: 1 },
});
