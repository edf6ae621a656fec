/*
 * Gives the reasons to buy the token as columns of icon, title and text, under a title that
 * carries the token's name. The wording sits in `reasons`, and the component only lays it out
 * inside a SaleSection.
 */
import { StyleSheet, View } from 'react-native';
import { Col } from '@/ui/classic/Col';
import { Icon } from '@/ui/classic/Icon';
import { PlainText } from '@/ui/classic/PlainText';
import { Row } from '@/ui/classic/Row';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { TOKEN } from './project';
import { SaleSection } from './SaleSection';

/**
 * Each entry becomes one column, in this order. With `lg={4}` three of them fill a row of twelve
 * on a large screen, and a fourth would start a new row. The position serves as the React key,
 * which is enough while the list is fixed.
 */
const reasons = [
  {
    icon: 'proposal',
    title: 'Có nhà thật phía sau',
    text: 'Mỗi token gắn với những căn nhà mà dự án đã mua và đang cho thuê.',
  },
  {
    icon: 'unique',
    title: 'Quyền lợi thành viên',
    text: 'Người giữ token được bỏ phiếu về việc mua bán nhà và được thuê với giá ưu đãi.',
  },
  {
    icon: 'profit',
    title: 'Tiền thuê chia theo quý',
    text: 'Mỗi quý, dự án chia một phần tiền thuê nhà cho người giữ token. Số tiền thay đổi theo từng quý.',
  },
];

export const WhyInvest = () => (
  <SaleSection
    itemSpacing="xxl"
    title={`Vì sao nên đầu tư vào ${TOKEN}?`}
    subHeading="Đầu tư bất động sản ở bất cứ đâu qua một nền tảng blockchain"
  >
    <Row verticalSpacing="lg">
      {reasons.map(({ icon, title, text }, index) => (
        <Col key={index} lg={4}>
          <VerticalLayout itemSpacing="lg">
            <View style={styles.icon}>
              <Icon icon={icon} size={48} color="primaryA" />
            </View>
            <PlainText size={20} bold align="center">
              {title}
            </PlainText>
            <PlainText size={16} align="center" color="gray-darker">
              {text}
            </PlainText>
          </VerticalLayout>
        </Col>
      ))}
    </Row>
  </SaleSection>
);
WhyInvest.displayName = 'LaunchPad-WhyInvest';

/**
 * The row exists to centre the icon, as `align` does for the texts.
 */
const styles = StyleSheet.create({ icon: { flexDirection: 'row', justifyContent: 'center' } });
