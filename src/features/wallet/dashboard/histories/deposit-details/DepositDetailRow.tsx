/*
 * Draws a label and its value as one line with a rule above it. On narrow screens both take all 12
 * columns and stack; from lg on they share them as 4 and 8. The height is a minimum, so long
 * values can grow.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { COLORS } from '@/ui/kit/config/colors';

interface Props {
  leftView: ReactNode;
  rightView: ReactNode;
}

/** What a fact is about, and the fact. */
export const DepositDetailRow = ({ leftView, rightView }: Props) => (
  <View style={styles.line}>
    <Row alignItems="center" verticalSpacing="xs">
      <Col xs={12} lg={4}>
        {leftView}
      </Col>
      <Col xs={12} lg={8}>
        {rightView}
      </Col>
    </Row>
  </View>
);

const styles = StyleSheet.create({
  line: {
    minHeight: 44,
    paddingVertical: 8,
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: COLORS.gray100,
  },
});
