/*
 * Shows one panel with three texts about the token and its picture, half the width each from the
 * medium screen size on and one under the other below it. The texts are looked up at each render,
 * not once at load.
 */
import { View } from 'react-native';
import { translate } from '@/i18n';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { VImage } from '@/ui/classic/VImage';
import { VText } from '@/ui/kit/VText';
import { Panel } from '../pieces/Panel';

export const WhatIsQelta = () => (
  <Panel>
    <Row verticalSpacing="md">
      <Col xs={12} md={6}>
        <View style={{ gap: 12 }}>
          <VText type="h6">{translate('artuvo_what_are_qelta_tokens')}</VText>
          <VText type="l2">{translate('artuvo_qelta_description')}</VText>
          <VText type="l2">{translate('artuvo_swap_qelta_at_vantorix')}</VText>
        </View>
      </Col>
      <Col xs={12} md={6}>
        <VImage src="/artuvo-qelta.png" height={216} borderRadius={4} />
      </Col>
    </Row>
  </Panel>
);
