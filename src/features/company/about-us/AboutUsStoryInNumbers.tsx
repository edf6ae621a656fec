/*
 * Shows the company's figures in a white box: the years in business, worked out at each render,
 * and two fixed texts. One screen check, `isWide`, sets padding and text sizes, while the columns
 * follow the grid's own breakpoints.
 */
import { translate } from '@/i18n';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { Box } from '@/ui/kit/Box';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';

/**
 * Only calendar years are subtracted, so the figure rises on 1 January: any day of 2024 gives 10.
 */
const FOUNDED = 2014;

/** The last one has a line of its own where there is room for two. */
const figures = () =>
  [
    { value: new Date().getFullYear() - FOUNDED, label: 'years_in_business', narrow: 6 },
    { value: '$9B+', label: 'trading_volume', narrow: 6 },
    { value: '50+', label: 'supported_countries', narrow: 12 },
  ] as const;

export function AboutUsStoryInNumbers() {
  const isWide = useLgScreen();
  // `as const` keeps '7x' and the like as literal types; as plain strings they would not fit a
  // prop that takes only named sizes.
  const padding = isWide
    ? ({ paddingHorizontal: '7x', paddingVertical: '11x' } as const)
    : ({ paddingHorizontal: '6x', paddingVertical: '6x' } as const);
  // The widths add up to 12: on large screens 10 with 1 free on either side, then 8 with 2.
  // Inside, three figures of 4 share a line; on narrow screens 6 and 6 do, and 12 fills the next.
  return (
    <Row>
      <Col lg={10} offsetLg={1} xl={8} offsetXl={2}>
        <Box testID="about-us-our-story-in-number" backgroundColor="white" {...padding}>
          <VText heading={2} type={isWide ? 'h2' : 'h5'} color="text900" align="center" transform="uppercase" bold>
            {translate('our_story_in_number')}
          </VText>
          <Space size="6x" />
          <Row verticalSpacing="xxl">
            {figures().map(({ value, label, narrow }) => (
              <Col key={label} xs={narrow} lg={4}>
                <VText type={isWide ? 'd4' : 'h3'} color="purple" align="center" bold>
                  {value}
                </VText>
                <VText type={isWide ? 'l1' : 'l2'} color="text500" align="center">
                  {translate(label)}
                </VText>
              </Col>
            ))}
          </Row>
        </Box>
      </Col>
    </Row>
  );
}
