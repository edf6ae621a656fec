import type { ReactNode } from 'react';
import { View } from 'react-native';
import { VText } from '@/ui/kit/VText';

interface Props {
  title: string;
  /** Of the heading's letters. */
  size?: 20 | 24;
  children: ReactNode;
}

/** A part of a page, under its heading. */
export const Titled = ({ title, size = 24, children }: Props) => (
  <View style={{ gap: 12 }}>
    <VText size={size} bold heading={2}>
      {title}
    </VText>
    {children}
  </View>
);
