/*
 * Draws one article as a panel with logo, title, text and a button that opens its address in a new
 * tab. The width of the screen decides whether there is a picture, and isSmall how much of the
 * text is shown.
 */
import { View } from 'react-native';
import { translate } from '@/i18n';
import { openURL } from '@/platform/openURL';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { VButton } from '@/ui/classic/VButton';
import { VImage } from '@/ui/classic/VImage';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { Panel } from '../../pieces/Panel';
import type { ArtuvoNews } from './records';

interface Props {
  news: ArtuvoNews;
  /**
   * Cuts each paragraph at four lines, not the text as a whole: two long paragraphs would still
   * take eight.
   */
  isSmall?: boolean;
}

export function NewsCard({ news: { source, title, description, href, image }, isSmall }: Props) {
  // Below this width the picture isn't rendered at all, and the text takes all twelve columns
  // instead of eight.
  const isLarge = useLgScreen();
  return (
    <Panel testID="artuvo-news">
      <Row>
        <Col xs={12} lg={8}>
          <View style={{ gap: 12, alignItems: 'flex-start' }}>
            <VImage {...source} resizeMode="contain" />
            <VText type="h6" heading={3}>
              {translate(title)}
            </VText>
            {description.map(key => (
              <VText key={key} type="l2" numberOfLines={isSmall ? 4 : undefined}>
                {translate(key)}
              </VText>
            ))}
            <VButton variant="secondary" size="md" onClick={() => void openURL(href, '_blank')}>
              Đọc bài báo
            </VButton>
          </View>
        </Col>
        {isLarge && (
          <Col lg={4}>
            <VImage src={image} width={126} height={126} borderRadius={4} align="right" />
          </Col>
        )}
      </Row>
    </Panel>
  );
}
