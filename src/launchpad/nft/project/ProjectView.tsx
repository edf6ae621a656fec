/*
 * Lays out a project's page: intro, sale and the user's NFTs beside the picture on large screens
 * and above it on small ones, then the story and the guide. Nearly nothing is passed down: `Sale`
 * and `Story` read the open project through the same hook as this view, so they speak of the same
 * one.
 */
import { View } from 'react-native';
import { Col } from '@/ui/components/Col';
import { Row } from '@/ui/components/Row';
import { VText } from '@/ui/kit/VText';
import { Guide } from '../pieces/Guide';
import { useArtuvoTranslate } from '../translator/useArtuvoTranslate';
import { Sale } from './Sale';
import { Story } from './Story';
import { Intro } from './sections/Intro';
import { NFTBalance } from './sections/NFTBalance';
import { Pic } from './sections/Pic';
import { SaleOff } from './sections/SaleOff';
import { useOpenProject } from './useOpenProject';

/** What it is and what it costs; then its story, as far as the app knows it. */
export function ProjectView() {
  const t = useArtuvoTranslate();
  // A name is the sign that the app knows the project. Without one, a short text takes the place
  // of the story, while the upper part and the guide are drawn all the same.
  const isKnown = useOpenProject().name !== undefined;
  return (
    <View style={{ gap: 32 }}>
      <Row verticalSpacing="lg">
        <Col xs={12} lg={6}>
          <View style={{ gap: 16 }}>
            <Intro />
            <Sale />
            <NFTBalance />
            <SaleOff />
          </View>
        </Col>
        <Col xs={12} lg={6}>
          <Pic />
        </Col>
      </Row>
      {isKnown ? <Story /> : <VText type="l2">{t('projects.unknown')}</VText>}
      <Guide title="artuvo_investment_guide" />
    </View>
  );
}
