import { useEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { formatCoinAmount, formatNumber } from '@/core/amounts';
import { serverNow } from '@/core/clock';
import { formatDateTime } from '@/core/dates';
import { translate, withSpace } from '@/i18n';
import { useHasCome } from '@/ui/base/useHasCome';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { CountdownTimer } from '@/ui/shared/CountdownTimer';
import { Fact, Facts } from '@/ui/shared/Facts';
import { awaitSale } from '../../actions';
import { Panel } from '../../pieces/Panel';
import { openVideo } from '../../pieces/videoLink';
import { selectProjectReleaseDateTimestamp } from '../../store/projectSlice';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { useOpenProject } from '../useOpenProject';

const DAY = 24 * 60 * 60_000;

/** When the sale begins and what a buyer prepares for. At that moment it turns into the sale. */
export function ComingSoon() {
  const t = useArtuvoTranslate();
  const dispatch = useDispatch();
  const { videoDemoId, price, available_quantity } = useOpenProject();
  const release = useSelector(selectProjectReleaseDateTimestamp);
  const moment = release ? release * 1000 : undefined;
  const hasCome = useHasCome(moment);
  useEffect(() => {
    if (hasCome) dispatch(awaitSale());
  }, [hasCome]);
  return (
    <Panel testID="project-coming-soon">
      <VText type="h4" heading={2}>
        {translate('artuvo_coming_soon_title')}
      </VText>
      <VText>
        {withSpace(translate('artuvo_coming_soon_at'))}
        <VText bold>{release ? formatDateTime(release) : translate('artuvo_date_unknown')}</VText>
      </VText>
      <Facts>
        {moment && <TimeLeft until={moment} />}
        <Fact label={t('project.info.about.price-per-nft')}>{`${formatCoinAmount(price, 'usdt')} USDT`}</Fact>
        <Fact label={t('project.order-book.amount-nfts')}>{formatNumber(available_quantity)}</Fact>
      </Facts>
      {videoDemoId && (
        <Button fullWidth type="light" title={translate('artuvo_demo_video')} onPress={() => openVideo(videoDemoId)} />
      )}
    </Panel>
  );
}

/** On the day itself every second counts. */
function TimeLeft({ until }: { until: number }) {
  const left = useMemo(() => until - serverNow(), [until]);
  if (left > DAY) return null;
  return (
    <Fact label={translate('artuvo_sale_begins_in')} testID="until-sale">
      <VText bold>
        <CountdownTimer initialTimeRemaining={Math.max(0, left)} />
      </VText>
    </Fact>
  );
}
