import { StyleSheet, View } from 'react-native';
import { formatDateTime, parseMoment } from '@/core/dates';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { useHasCome } from '@/ui/base/useHasCome';
import { VText } from '@/ui/kit/VText';
import { GiftBoxes } from './GiftBoxes';
import type { SellInMayCampaign } from './records';
import { useLiveCampaign } from './useLiveCampaign';
import { WonGifts } from './WonGifts';

interface Props extends LoadedList {
  campaign: SellInMayCampaign | null;
}

export const SellInMayCampaignView = withLoading({ displayWhileLoading: true })(({ campaign }: Props) => {
  useLiveCampaign(campaign?.id);
  const end = parseMoment(campaign?.end_date);
  const isOver = useHasCome(end?.valueOf());
  if (!campaign) return null;
  const hasWon = campaign.gifts.length > 0;
  return (
    <View style={styles.page}>
      {end && (
        <VText color="text600">
          {isOver
            ? translate(hasWon ? 'may_over' : 'may_over_without_gifts')
            : translate('may_until', { date: formatDateTime(end.unix()) })}
        </VText>
      )}
      {!isOver && <GiftBoxes campaign={campaign} />}
      {(hasWon || !isOver) && <WonGifts gifts={campaign.gifts} />}
    </View>
  );
});

const styles = StyleSheet.create({ page: { gap: 24, paddingBottom: 16 } });
