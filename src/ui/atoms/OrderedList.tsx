/*
 * Draws each entry as a row, with its position in large type and the title above the content.
 * Numbers come from the array order, so the first entry shows 1, and without a list the container
 * stays empty. The index is also the key: when entries are reordered, state inside a row stays
 * with the position and not with the entry.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { classStyle } from '../base/classStyle';
import { VText } from '../components/VText';
import { VTextWrapper } from '../components/VTextWrapper';

export interface OrderedListProps {
  list?: { title: ReactNode; content: ReactNode }[];
}

/** Websites only: steps with large numbers. */
export const OrderedList = ({ list = [] }: OrderedListProps) => (
  <View role="list" style={[{ gap: 24 }, classStyle('ordered-list')]}>
    {list.map(({ title, content }, index) => (
      <View key={index} role="listitem" style={[{ flexDirection: 'row', gap: 16 }, classStyle('ordered-list-item')]}>
        <VText size={40} align="center" color="primaryA" className="ordered-list-item-number" style={{ minWidth: 48 }}>
          {index + 1}
        </VText>
        <View style={{ flexShrink: 1, gap: 4 }}>
          <VText size={18} bold className="ordered-list-item-title">
            {title}
          </VText>
          <VTextWrapper size={16}>{content}</VTextWrapper>
        </View>
      </View>
    ))}
  </View>
);
