import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { openGiftBox } from './actions';
import type { BoxesLeft } from './records';
import { campaignSellInMayCampaign } from './slice';

interface Props {
  spin: BoxesLeft;
  title: string;
  /** What brings the next one. */
  condition: string;
}

export function GiftBox({ spin: { spin_type, left }, title, condition }: Props) {
  const dispatch = useDispatch();
  const { opening } = useSelector(campaignSellInMayCampaign.select);
  return (
    <View testID={`gift-box-${spin_type}`} style={styles.card}>
      <Icon name="gift-box" size={64} color={left > 0 ? 'primaryA' : 'text200'} />
      <VText type="h5" heading={3}>
        {title}
      </VText>
      <VText>{translate('may_left', { count: left })}</VText>
      <VText color="text600" align="center" style={styles.condition}>
        {condition}
      </VText>
      <Button
        fullWidth
        title={translate('may_open')}
        loading={opening === spin_type}
        disabled={left === 0 || opening !== null}
        onPress={() => dispatch(openGiftBox.open(spin_type))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 300,
    alignItems: 'center',
    gap: 8,
    padding: 24,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
  condition: { flexGrow: 1, marginBottom: 8 },
});
