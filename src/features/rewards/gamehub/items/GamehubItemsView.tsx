/*
 * Lays the games out in a grid of cards, without those that are hidden on iOS when the app runs
 * there.
 */
import { isIos } from '@/platform/target';
import type { ColumnSpan } from '@/ui/base/props';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { GamehubItemCard } from '../card/GamehubItemCard';
import type { GamehubItem } from '../records';

interface Props {
  projects: GamehubItem[];
  /** Of twelve, for each game. */
  mdCol: ColumnSpan;
  /** The lucky draw has a page in the app for this user. */
  isTestingInternal: boolean;
}

/**
 * The id under which the server lists the lucky draw; its testers get a page of the app instead of
 * the path that the server names.
 */
const LUCKY_DRAW = 298;

/**
 * The filter comes before the numbering, so index counts only what is shown: if the first game is
 * hidden, the second gets 0, and its cover loads without waiting.
 */
export const GamehubItemsView = ({ projects, mdCol, isTestingInternal }: Props) => (
  <Row testID="gamehub-list" verticalSpacing="lg">
    {projects
      .filter(({ hide_on_ios }) => !(hide_on_ios && isIos))
      .map(({ id, title, description, cover_image_url, path, start_date, end_date }, index) => (
        <Col key={id} md={mdCol} testID={`gamehub_item_${index}`}>
          <GamehubItemCard
            {...{ index, title }}
            content={description}
            path={id === LUCKY_DRAW && isTestingInternal ? 'root.spinWheel.home({})' : path}
            coverImageUrl={cover_image_url}
            startDate={start_date}
            endDate={end_date}
          />
        </Col>
      ))}
  </Row>
);
