/*
 * Draws one choice as a Chip whose look comes from the "inlineSelect" configuration, and adds a
 * CornerTag when it is selected. Whether it is selected is decided by the parent; a press is only
 * passed on.
 */
import type { ReactNode } from 'react';
import { Chip } from '../base/chips/Chip';
import type { PressHandler } from '../base/props';
import { VTextContext } from '../base/VTextContext';
import { CornerTag } from './CornerTag';
import { useConfig, useConfigColors } from './config/ConfigProvider';
import type { InlineSelectItemSize } from './config/defaults';
import { getHexColor } from './config/getHexColor';
import { VText } from './VText';

/**
 * What is not taken out by name in the component, namely onPress, disabled and testID, goes to the
 * Chip unchanged.
 */
export interface InlineSelectItemProps {
  label: ReactNode;
  selected?: boolean;
  onPress?: PressHandler;
  size?: InlineSelectItemSize;
  disabled?: boolean;
  testID?: string;
}

/**
 * Made once outside the component, so the context value stays the same object and a redraw of the
 * chip does not by itself redraw the readers of that context.
 */
const NOT_SELECTABLE = { webSelectable: false };

/** A choice with a tick in its corner when it is the one. */
export function InlineSelectItem({ label, selected = false, size, ...chip }: InlineSelectItemProps) {
  const config = useConfig('inlineSelect');
  const colors = useConfigColors();
  // Plain words and numbers get the configured text type and alignment; another element is placed
  // as it is and has to bring its own typography.
  const isText = typeof label === 'string' || typeof label === 'number';
  // The border has the same width in both states and changes only its colour, so selecting a chip
  // does not shift its content. A size that is not given falls back to the configured itemSize.
  return (
    <Chip
      {...chip}
      isChosen={selected}
      style={{
        ...config.sizes[size ?? config.itemSize],
        alignItems: config.itemAlign,
        borderWidth: config.itemBorderWidth,
        borderRadius: config.itemBorderRadius,
        borderColor: getHexColor(colors, selected ? config.selectedColor : config.unselectedColor),
        backgroundColor: selected ? getHexColor(colors, config.selectedBackgroundColor) : undefined,
      }}
    >
      <VTextContext value={NOT_SELECTABLE}>
        {isText ? (
          <VText type={config.itemLabelType} align={config.itemAlign}>
            {label}
          </VText>
        ) : (
          label
        )}
      </VTextContext>
      {selected && <CornerTag color={config.selectedColor} />}
    </Chip>
  );
}
