import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/kit/Card';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

interface Props {
  title: string;
  text?: string;
  /** Stands below the text. */
  more?: ReactNode;
  /** What to do now; beside the text where there is room. */
  children: ReactNode;
}

/** The first thing on the page: what an invitation brings, and the way to it. */
export function BannerCard({ title, text, more, children }: Props) {
  const isWide = useLgScreen();
  const column = [styles.column, isWide && styles.half];
  return (
    <Card size="xl">
      <View style={[styles.columns, isWide && styles.beside]}>
        <View style={column}>
          <VText type="h4" heading={2}>
            {title}
          </VText>
          {text && (
            <VText type="l2" color="text600">
              {text}
            </VText>
          )}
          {more}
        </View>
        <View style={column}>{children}</View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  columns: { gap: 16 },
  beside: { flexDirection: 'row', gap: 48 },
  column: { gap: 12 },
  half: { flex: 1 },
});
