import type { ReactNode } from 'react';
import { View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { useFlowSize } from './useFlowSize';

interface Props {
  /** Continues below, where the phone has a bar of its own. */
  color: 'gray50' | 'white' | 'black';
  children: ReactNode;
}

/** The room of the flow. Above a keyboard there is less of it. */
export const FlowFrame = ({ color, children }: Props) => {
  const backgroundColor = COLORS[color];
  return (
    <View style={{ flex: 1, backgroundColor }}>
      <View style={[useFlowSize(), { maxHeight: '100%', overflow: 'hidden', backgroundColor }]}>{children}</View>
    </View>
  );
};
