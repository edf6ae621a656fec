/*
 * Draws a card with a balance of points and, where there is one, the rank of its owner. A press
 * anywhere on the card opens the detail page, from which points can be swapped. It fetches
 * nothing: points and rank come from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Col } from '@/ui/classic/Col';
import { Icon } from '@/ui/classic/Icon';
import { Row } from '@/ui/classic/Row';
import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';

interface Props {
  /**
   * The plain number; it is formatted here, so callers mustn't do it first.
   */
  points: number;
  /** Its name is that of its icon too. */
  rank?: string;
}

/** How many points somebody has. It leads to what can be done with them. */
export function CreditBalanceCard({ points, rank }: Props) {
  const stateGo = useStateGo();
  // A rank of 'silver' asks for the icon 'silver' and is printed below the points; without a rank
  // the icon is 'credit'. Capitals are a matter of style, so the text in the tree is still
  // 'silver'.
  return (
    <Row>
      <Col lg={6} offsetLg={3}>
        <View style={styles.column}>
          <Box
            testID="credit-balance"
            backgroundColor="white"
            padding="4x"
            hasShadow
            onPress={() => stateGo({ type: 'root.mlmCreditProgramDetail' })}
            style={styles.card}
          >
            <Icon icon={rank || 'credit'} defaultIcon="credit" size={44} color="primaryA" />
            <View style={styles.words}>
              <VText type="h6">{translate('credit_user_have_points', { points: formatNumber(points) })}</VText>
              {rank && (
                <VText color="text500" transform="capitalize">
                  {rank}
                </VText>
              )}
            </View>
            <VText bold color="primaryA">
              {translate('redeem')}
            </VText>
            <Icon icon="chev-right-light" color="primaryA" />
          </Box>
          <VText color="text500" align="center">
            {translate('credit_user_accumulate')}
          </VText>
        </View>
      </Col>
    </Row>
  );
}

/**
 * `words` takes the width that is left, which pushes the redeem text and the arrow to the far
 * edge.
 */
const styles = StyleSheet.create({
  column: { gap: 12 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 4 },
});
