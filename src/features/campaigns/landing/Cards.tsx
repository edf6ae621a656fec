import { Children, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { useLgScreen } from '@/ui/kit/config/screens';

interface Props {
  /** So many stand on a small screen at first, and so many more after each press. */
  step: number;
  children: ReactNode;
}

/** Cards side by side where there is room, a few at a time where there is not. */
export function Cards({ step, children }: Props) {
  const isWide = useLgScreen();
  const [pages, setPages] = useState(1);
  const cards = Children.toArray(children).map((card, at) => (
    <View key={at} style={isWide && styles.cell}>
      {card}
    </View>
  ));
  const shown = isWide ? cards.length : pages * step;
  return (
    <View style={isWide ? styles.row : styles.column}>
      {cards.slice(0, shown)}
      {shown < cards.length && (
        <Button type="text" title={translate('load_more')} onPress={() => setPages(pages + 1)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  cell: { flexGrow: 1, flexShrink: 1, flexBasis: 300 },
  column: { gap: 16 },
});
