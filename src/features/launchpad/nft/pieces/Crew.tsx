/*
 * Lays out one person in three columns of 3, 6 and 3 out of twelve on a large screen, and stacks
 * them below that: picture, words, earlier works. The words are keys that go through the
 * translator, and CrewProducts decides by itself whether there is anything to show.
 */
import { View } from 'react-native';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { VImage } from '@/ui/classic/VImage';
import { VText } from '@/ui/kit/VText';
import type { CrewInfo } from '../records';
import { useArtuvoTranslate } from '../translator/useArtuvoTranslate';
import { CrewProducts } from './CrewProducts';

/** Somebody who works on a project, and what they are known for. */
export function Crew({ info: { background, type, name, description, products } }: { info: CrewInfo }) {
  const t = useArtuvoTranslate();
  // The last column stays even when CrewProducts renders nothing, so the words keep their width.
  // The description's keys also serve as React keys and must differ within one person.
  return (
    <Row verticalSpacing="md">
      <Col xs={12} lg={3}>
        <VImage src={background} height={264} borderRadius={4} />
      </Col>
      <Col xs={12} lg={6}>
        <View style={{ gap: 8 }}>
          <View role="heading" aria-level={3}>
            <VText size={24} bold>
              {t(type)}
            </VText>
            <VText size={24} bold>
              {t(name)}
            </VText>
          </View>
          {description.map(key => (
            <VText key={key} size={16}>
              {t(key)}
            </VText>
          ))}
        </View>
      </Col>
      <Col xs={12} lg={3}>
        <CrewProducts products={products} />
      </Col>
    </Row>
  );
}
