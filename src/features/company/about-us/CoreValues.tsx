/*
 * Turns a fixed list of values into a grid of CoreValueItem boxes under a centred heading. Words
 * and pictures are found by building their keys from each entry's name.
 */
import { translate } from '@/i18n';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import { CoreValueItem } from './CoreValueItem';

/**
 * The name does threefold work: 'clear' leads to value_clear, value_clear_text and
 * /about/value-clear.png, so a new entry needs two texts and a picture. It is also the React key
 * and must not repeat.
 */
const values = [
  { name: 'clear', bgColor: 'lightPurple900' },
  { name: 'fair', bgColor: 'green50' },
  { name: 'careful', bgColor: 'yellow50' },
  { name: 'near', bgColor: 'orange50' },
] as const;

export function CoreValues() {
  const isWide = useLgScreen();
  return (
    <>
      <VText heading={2} type={isWide ? 'h2' : 'h5'} color="white" align="center">
        {translate('our_core_values')}
      </VText>
      <Space size={isWide ? '10x' : '6x'} />
      <Row verticalSpacing="xl">
        {values.map(({ name, bgColor }) => (
          <Col key={name} md={6} lg={3}>
            <CoreValueItem
              title={translate(`value_${name}`)}
              content={translate(`value_${name}_text`)}
              imgSrc={`/about/value-${name}.png`}
              bgColor={bgColor}
            />
          </Col>
        ))}
      </Row>
    </>
  );
}
