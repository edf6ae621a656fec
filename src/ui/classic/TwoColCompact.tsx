/*
 * Lays out two nodes side by side, or the one that is there.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useMdScreen } from '../kit/config/screens';
import { Col } from './Col';
import { Row } from './Row';

export interface TwoColCompactProps {
  leftCol?: ReactNode;
  rightCol?: ReactNode;
}

/** Two columns of equal width, close to each other; one alone takes the whole row. */
export function TwoColCompact({ leftCol, rightCol }: TwoColCompactProps) {
  // Negative margins eat into the gap from both sides: -4 each brings the columns 8 closer, -8
  // each 16.
  const closer = useMdScreen() ? -4 : -8;
  // Goes by truthiness, so 0 or '' counts as a missing column.
  if (!leftCol || !rightCol)
    return (
      <Row>
        <Col>{leftCol || rightCol}</Col>
      </Row>
    );
  return (
    <Row>
      <Col xs={true}>
        <View style={{ flexGrow: 1, marginRight: closer }}>{leftCol}</View>
      </Col>
      <Col xs={true}>
        <View style={{ flexGrow: 1, marginLeft: closer }}>{rightCol}</View>
      </Col>
    </Row>
  );
}
