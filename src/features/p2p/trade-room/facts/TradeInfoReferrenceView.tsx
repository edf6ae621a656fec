import { Pressable, StyleSheet } from 'react-native';
import { noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { useCopy } from '@/ui/base/useCopy';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { VText } from '@/ui/kit/VText';
import { RowItem, RowItemLabel } from './RowItem';

const sayCopied = () => noticeSuccess(translate('copied_to_clipboard'));

/** The trade's number, as the support team asks for it. */
export const TradeInfoReferrenceView = withComponentMemo(({ tradeRef }: { tradeRef: string }) => {
  const { copy } = useCopy(tradeRef, sayCopied);
  return (
    <RowItem
      testID="trade-info-referrence"
      label={<RowItemLabel text={translate('trade_ref_title')} />}
      value={
        <Pressable role="button" onPress={copy} style={styles.line}>
          <VText type="l3" color="text900">
            {tradeRef}
          </VText>
          <VText type="l3" color="purple">
            {translate('[copy]')}
          </VText>
        </Pressable>
      }
    />
  );
}, 'TradeInfoReferrenceView');

const styles = StyleSheet.create({
  // As high as a finger needs, without moving the rows apart.
  line: { flexDirection: 'row', gap: 8, paddingVertical: 12, marginVertical: -12 },
});
