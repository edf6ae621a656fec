/*
 * Renders pairs of title and content as rows with a large number beside them, counted from 1 by
 * position in the array. In the native app it renders nothing at all.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isNativeApp } from '@/platform/target';
import { classStyle } from '../base/classStyle';
import { PlainText } from './PlainText';
import { VTextWrapper } from './VTextWrapper';

export interface OrderedListProps {
  /**
   * Left out, it counts as empty, and the outer list is still rendered without rows. Rows are
   * keyed by position, so state inside a row stays with the place and not with the entry.
   */
  list?: { title: ReactNode; content: ReactNode }[];
}

/** Websites only: steps with large numbers. */
export const OrderedList = ({ list = [] }: OrderedListProps) =>
  isNativeApp ? null : (
    <View role="list" style={[styles.list, classStyle('ordered-list')]}>
      {list.map(({ title, content }, index) => (
        <View key={index} role="listitem" style={[styles.item, classStyle('ordered-list-item')]}>
          <PlainText
            size={40}
            align="center"
            color="primaryA"
            className="ordered-list-item-number"
            style={styles.number}
          >
            {index + 1}
          </PlainText>
          <View style={styles.words}>
            <PlainText size={18} bold className="ordered-list-item-title">
              {title}
            </PlainText>
            <VTextWrapper size={16}>{content}</VTextWrapper>
          </View>
        </View>
      ))}
    </View>
  );

/**
 * The minimum width keeps the titles aligned while the numbers are narrower than 48.
 */
const styles = StyleSheet.create({
  list: { gap: 24 },
  item: { flexDirection: 'row', gap: 16 },
  number: { minWidth: 48 },
  words: { flexShrink: 1, gap: 4 },
});
