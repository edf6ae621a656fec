/*
 * Puts together a labelled line of text: KitField holds the label, error and note, FieldBox the
 * frame with the elements at either side, and TextEntry the typing itself. Props that are not
 * named here go on to TextEntry, so value and callbacks pass straight through to it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { FieldBox } from '../base/field/FieldBox';
import { TextEntry, type TextEntryProps } from '../base/field/TextEntry';
import type { PressHandler } from '../base/props';
import { Icon } from '../classic/Icon';
import { useConfig } from './config/ConfigProvider';
import { KitField, type KitFieldProps } from './KitField';
import { VText } from './VText';

export interface InputProps
  extends Omit<TextEntryProps, 'name' | 'style'>,
    Pick<KitFieldProps, 'label' | 'labelProps' | 'error'> {
  /** Elements inside the field. */
  left?: ReactNode;
  right?: ReactNode;
  /**
   * Reaches TextEntry as its `name`. `nativeID` is used when this is absent; if both are given,
   * this one wins.
   */
  id?: string;
  size?: 'sm' | 'md' | 'lg';
  /** A note under the field; with `onPressInfo` there is an icon that tells more. */
  info?: ReactNode;
  onPressInfo?: PressHandler;
}

/** A line of text with its label. */
export function Input({
  label,
  labelProps,
  error,
  left,
  right,
  nativeID,
  id = nativeID,
  size = 'md',
  info,
  onPressInfo,
  ...entry
}: InputProps) {
  // Heights by size come from the "input" configuration. `disabled` is needed twice, by the box
  // for its look and, within `entry`, by the text entry.
  const { height } = useConfig('input');
  return (
    <KitField
      label={label}
      labelProps={labelProps}
      error={error}
      help={(info || onPressInfo) && <Info text={info} onPress={onPressInfo} />}
    >
      <FieldBox height={height[size]} left={left} right={right} isDisabled={entry.disabled}>
        <TextEntry {...entry} name={id} />
      </FieldBox>
    </KitField>
  );
}

/**
 * Also drawn when only onPressInfo is given; the text is then empty and the icon stands alone.
 */
const Info = ({ text, onPress }: { text: ReactNode; onPress?: PressHandler }) => (
  <View style={styles.info}>
    <VText type="l5" color="text500" style={styles.words}>
      {text}
    </VText>
    {onPress && <Icon icon="info" size={16} accessibilityLabel={translate('information')} onClick={onPress} />}
  </View>
);

/**
 * Shrinking lets a long note wrap within the row instead of pushing the icon out of it.
 */
const styles = StyleSheet.create({
  info: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 6 },
  words: { flexShrink: 1 },
});
