/*
 * Lays out a label with its colon, an optional help popup and a value in a row that wraps. A plain
 * string gets the small text style here; any other node is drawn as it comes, so it must bring its
 * own VText.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { withColon } from '@/i18n';
import { InfoPopup } from '@/ui/classic/InfoPopup';
import { VText } from '@/ui/kit/VText';

interface Props {
  label: string;
  help?: ReactNode;
  children: ReactNode;
}

/** One fact of an order in a list. */
export const ItemField = ({ label, help, children }: Props) => (
  <View style={styles.field}>
    <VText type="l4" color="text500">
      {withColon(label)}
    </VText>
    {help && <InfoPopup message={help} iconProps={{ size: 14 }} />}
    {typeof children === 'string' ? <VText type="l4">{children}</VText> : children}
  </View>
);

const styles = StyleSheet.create({
  field: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
});
