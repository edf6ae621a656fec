import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

interface Props {
  type: 'supply' | 'borrow';
  onGoToForm(type: 'supply' | 'borrow'): void;
}

export const EmptyView = ({ type, onGoToForm }: Props) => (
  <Card size="lg" style={styles.box}>
    <View style={styles.line}>
      <Icon name="empty" size={24} color="text500" />
      <VText type="l2" color="text600">
        {translate(`lending_${type}_empty`)}
      </VText>
    </View>
    <Button
      size="small"
      wider
      align="center"
      title={translate(`lending_${type}_assets`)}
      onPress={() => onGoToForm(type)}
    />
  </Card>
);

const styles = StyleSheet.create({
  box: { gap: 16 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
