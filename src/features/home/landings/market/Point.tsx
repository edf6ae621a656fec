import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/classic/Icon';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

/** One reason or one step, as a card that shares its row with others. */
export const Point = ({ icon, title, text }: { icon: string; title: string; text: string }) => (
  <View style={styles.card}>
    <Icon icon={icon} size={48} bgShape="circle" bgColor="violet50" color="primaryA" />
    <VText type="h5" heading={3}>
      {title}
    </VText>
    <VText color="text700">{text}</VText>
  </View>
);

const styles = StyleSheet.create({
  card: { flexGrow: 1, flexBasis: 260, gap: 12, padding: 24, borderRadius: 4, backgroundColor: COLORS.white },
});
