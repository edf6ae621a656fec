/*
 * Draws a panel with one pressable entry for each part it is given; where an entry leads is up to
 * its onPress.
 */
import { translate } from '@/i18n';
import { NotScrollTopAnchor } from '@/ui/classic/NotScrollTopAnchor';
import { VText } from '@/ui/kit/VText';
import { Panel } from '../pieces/Panel';

interface Props {
  /**
   * The title is also the React key, so no two entries may share one.
   */
  entries: { title: string; onPress(): void }[];
}

/** What the page holds, and the way to each part. */
export const Contents = ({ entries }: Props) => (
  <Panel testID="artuvo-contents">
    <VText type="h6">{translate('table_of_content')}</VText>
    {entries.map(({ title, onPress }) => (
      <NotScrollTopAnchor key={title} onClick={onPress}>
        {title}
      </NotScrollTopAnchor>
    ))}
  </Panel>
);
