/*
 * Shows a tick box and its label inside a single pressable row. It keeps no state: a press only
 * calls `onPress`, and the tick changes once the parent passes a new `checked`. Size and colours
 * come from the `checkbox` config, with a different glyph and colour for each state.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { Glyph } from '../base/Glyph';
import type { PressHandler } from '../base/props';
import { useConfig, useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';
import type { TypoVariant } from './config/typography';
import { VText, type VTextProps } from './VText';

export interface CheckBoxProps {
  /**
   * Left out, it counts as false, so the role always has a definite state to announce.
   */
  checked?: boolean;
  onPress?: PressHandler;
  title?: ReactNode;
  /**
   * Takes the place of the config's label type.
   */
  labelType?: TypoVariant;
  /**
   * Spread last onto the label, so it overrides `labelType`, the configured colour and the ban on
   * selecting text.
   */
  labelProps?: Partial<VTextProps>;
  /**
   * Blocks presses and fades the whole row, label included, to an opacity of 0.4.
   */
  disabled?: boolean;
  testID?: string;
}

/** A box with its title; the whole line can be pressed. */
export function CheckBox({ checked = false, onPress, title, labelType, labelProps, disabled, testID }: CheckBoxProps) {
  const colors = useConfigColors();
  const config = useConfig('checkbox');
  return (
    <Pressable
      testID={testID}
      role="checkbox"
      aria-checked={checked}
      disabled={disabled}
      onPress={onPress}
      style={{ flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, opacity: disabled ? 0.4 : 1 }}
    >
      <Glyph
        name={checked ? 'checkbox-selected' : 'checkbox'}
        size={config.size}
        color={getHexColor(colors, checked ? config.checkedColor : config.uncheckedColor)}
      />
      {title && (
        <View style={{ flexShrink: 1 }}>
          <VText type={labelType ?? config.labelType} color={config.labelColor} selectable={false} {...labelProps}>
            {title}
          </VText>
        </View>
      )}
    </Pressable>
  );
}
