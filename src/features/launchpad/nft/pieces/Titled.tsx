import type { ReactNode } from 'react';
import { View } from 'react-native';
import { VText } from '@/ui/kit/VText';

interface Props {
  title: string;
  children: ReactNode;
}

/** A part of a page, under its heading. */
export const Titled = ({ title, children }: Props) => (
  <View style={{ gap: 12 }}>
    <VText type="h4" heading={2}>
      {title}
    </VText>
    {children}
  </View>
);
