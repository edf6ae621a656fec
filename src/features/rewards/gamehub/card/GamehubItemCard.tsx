import { StyleSheet, View } from 'react-native';
import { formatDate, parseMoment } from '@/core/dates';
import { getSrefPayload } from '@/core/location/stateReference';
import { RouteLink } from '@/navigation';
import { Card } from '@/ui/kit/Card';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { GamehubItemStatus } from './GamehubItemStatus';
import { GamehubItemThumbnail } from './GamehubItemThumbnail';
import { STATUS } from './statusOf';
import { useStatus } from './useStatus';

interface Props {
  /** In the list; the first covers are on the screen from the start. */
  index?: number;
  title: string;
  /** The level of its title in the page. */
  heading?: 1 | 2 | 3;
  content: string;
  path: string;
  coverImageUrl: string;
  startDate: string;
  endDate: string;
}

/** A game: what it is, when it runs, and the way to it. */
export function GamehubItemCard({
  index = 0,
  title,
  heading = 3,
  content,
  path,
  coverImageUrl,
  startDate,
  endDate,
}: Props) {
  const isLgScreen = useLgScreen();
  const dates = [startDate, endDate].map(parseMoment).filter(date => date !== undefined);
  const status = useStatus(startDate, endDate);
  const card = (
    <Card>
      <View style={styles.card}>
        <GamehubItemThumbnail {...{ coverImageUrl, isLgScreen }} lazyLoad={index > 1} />
        <GamehubItemStatus status={status} />
        <VText type="h6" heading={heading}>
          {title}
        </VText>
        <VText color="text600">{content}</VText>
        <VText type="l5" color="text500">
          {dates.map(date => formatDate(date.unix())).join(' – ')}
        </VText>
      </View>
    </Card>
  );
  if (status === STATUS.ENDED) return card; // nothing can be won there any more
  if (path.startsWith('root.'))
    return (
      <RouteLink to={getSrefPayload(path)} variant="none" block>
        {card}
      </RouteLink>
    );
  return (
    <ExternalLink href={path} variant="none" block>
      {card}
    </ExternalLink>
  );
}

const styles = StyleSheet.create({ card: { gap: 12 } });
