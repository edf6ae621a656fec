/*
 * Introduces the project behind the token sale, with text in one column and a picture in the
 * other. The wording is fixed Vietnamese and does not pass through `translate`; only the names of
 * the project and its token are filled in from `project`, so renaming either needs no change here.
 */
import { Col } from '@/ui/classic/Col';
import { PlainText } from '@/ui/classic/PlainText';
import { Row } from '@/ui/classic/Row';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VImage } from '@/ui/classic/VImage';
import { PROJECT, TOKEN } from './project';
import { SaleSection } from './SaleSection';

export const AboutProject = () => (
  <SaleSection itemSpacing="xxl" title="Về dự án">
    <Row verticalSpacing="lg">
      <Col lg={6}>
        <VerticalLayout>
          <PlainText size={18} bold>
            {`Giới thiệu ${PROJECT}`}
          </PlainText>
          <PlainText size={16} color="gray-darker">
            {`${PROJECT} là một dự án độc lập với Vantorix. Dự án mua nhà cho thuê và chia quyền lợi thành nhiều phần nhỏ, mỗi phần là một token ${TOKEN}. Nhờ vậy, nhiều người có thể cùng góp vốn vào một căn nhà với số tiền không lớn.`}
          </PlainText>
        </VerticalLayout>
      </Col>
      <Col lg={6}>
        <VImage src="/launchpad-house.png" height={376} resizeMode="contain" />
      </Col>
    </Row>
  </SaleSection>
);
// React's developer tools show this name instead of the one taken from the constant.
AboutProject.displayName = 'LaunchPad-AboutProject';
