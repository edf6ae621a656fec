/*
 * Lists the common questions in accordions, one to a column, side by side on large screens and
 * stacked below that. Each accordion has its own items, and several of them can be open at once.
 */
import { View } from 'react-native';
import { translate } from '@/i18n';
import { Accordion } from '@/ui/classic/Accordion';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { Section } from '@/ui/classic/Section';
import { COLORS } from '@/ui/kit/config/colors';

/**
 * The numbers become translation keys: 1 gives pg_faq_1_question and pg_faq_1_answer. Stacked, the
 * columns still read 1 to 4, and a number added here needs both texts.
 */
const columns = [
  [1, 2],
  [3, 4],
] as const;

export const FAQSection = () => (
  <View style={{ backgroundColor: COLORS.white }}>
    <Section head={translate('common_questions')} desc={translate('common_questions_description')}>
      <Row verticalSpacing="none">
        {columns.map(numbers => (
          <Col key={numbers[0]} xs={12} lg={6}>
            <Accordion
              multiple
              items={numbers.map(number => ({
                title: translate(`pg_faq_${number}_question`),
                content: translate(`pg_faq_${number}_answer`),
              }))}
            />
          </Col>
        ))}
      </Row>
    </Section>
  </View>
);
