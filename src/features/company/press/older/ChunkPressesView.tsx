/*
 * Draws the older page's articles from pairs that were already cut in the slice. Each pair is a
 * row, and each article takes 6 of 12 columns from medium screens up, so a lone last one keeps its
 * half width. The pairs have no id of their own, hence the index as key. An empty list leaves out
 * the table.
 */
import { StyleSheet, View } from 'react-native';
import { classStyle } from '@/ui/base/classStyle';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import type { PressRecord } from '../records';
import { PressArticle } from './PressArticle';

/** Two articles beside each other where there is room. */
export const ChunkPressesView = ({ chunkPresses }: { chunkPresses: PressRecord[][] }) => (
  <View style={classStyle('container press-container block-45')}>
    <View style={classStyle('row content-wrapper')}>
      {chunkPresses.length > 0 && (
        <View style={[styles.table, classStyle('table-presses col-12')]}>
          {chunkPresses.map((pair, index) => (
            <Row key={index} verticalSpacing="xxxl">
              {pair.map(article => (
                <Col key={article.id} md={6} className="col-md-6">
                  <PressArticle {...article} />
                </Col>
              ))}
            </Row>
          ))}
        </View>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({ table: { gap: 40 } });
