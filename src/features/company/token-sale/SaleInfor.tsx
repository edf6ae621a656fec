/*
 * Lists the terms of the sale as boxes of label and value, two to a row on large screens and one
 * on small ones. The terms are fixed texts, apart from the token's name.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '@/ui/classic/Box';
import { Col } from '@/ui/classic/Col';
import { PlainText } from '@/ui/classic/PlainText';
import { Row } from '@/ui/classic/Row';
import { TOKEN } from './project';
import { SaleSection } from './SaleSection';

/**
 * The 5,000,000 on sale are 5% of the 100,000,000 in total, the same 5 that ends the list in
 * TokenSharing, so change them together. At 0.1 USDT each, the limit of 500 USDT buys 5,000
 * tokens.
 */
const rows = [
  ['Tên token', TOKEN],
  ['Hình thức bán', 'Mở bán công khai'],
  ['Tổng cung', '100,000,000'],
  ['Số lượng phân phối đợt này', '5,000,000'],
  ['Nguồn cung lưu hành', '-'],
  ['Giới hạn mua', '500 USDT'],
  ['Giá bán', '0.1 USDT'],
  ['Mua bằng', 'USDT'],
] as const;

export const SaleInfor = () => (
  <SaleSection itemSpacing="lg" title="Thông tin đợt bán">
    <Row verticalSpacing="lg">
      {rows.map(([label, value], index) => (
        <Col key={index} xs={12} lg={6}>
          <Box variant="white" size="md" borderColor="gray-light">
            <View style={styles.row}>
              <PlainText size={12} color="base-light" transform="uppercase" style={styles.label}>
                {label}
              </PlainText>
              <PlainText bold>{value}</PlainText>
            </View>
          </Box>
        </Col>
      ))}
    </Row>
  </SaleSection>
);
SaleInfor.displayName = 'LaunchPad-SaleInfor';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1 },
});
