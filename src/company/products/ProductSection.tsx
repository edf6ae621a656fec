/*
 * Presents one product in one of two layouts chosen by screen size. On large screens the words and
 * the picture stand in two columns; on others everything is stacked, with the picture between
 * tagline and description. Crossing the size limit mounts the other layout afresh, so neither
 * should hold state that has to last.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Col } from '@/ui/components/Col';
import { Row } from '@/ui/components/Row';
import { VImage } from '@/ui/components/VImage';
import { Button } from '@/ui/kit/Button';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';

export interface Product {
  icon: string;
  title: string;
  tagline: string;
  description: string;
  picture: string;
  /** On large screens; on others it stands among the words. */
  side: 'left' | 'right';
}

interface ProductSectionProps extends Product {
  /**
   * Called when the button is pressed; where it leads is up to the parent.
   */
  onExplore(): void;
}

/** One product: what it is for, and the way to it. */
export const ProductSection = (product: ProductSectionProps) =>
  useLgScreen() ? <WideSection {...product} /> : <NarrowSection {...product} />;

function WideSection({ icon, title, tagline, description, picture, side, onExplore }: ProductSectionProps) {
  // The columns are put into an array below, so each needs a key. With fixed keys React moves them
  // when the side changes and does not build them again.
  const pictureColumn = (
    <Col key="picture" md={6}>
      <VImage src={picture} />
    </Col>
  );
  const textColumn = (
    <Col key="text" md={6}>
      <Icon name={icon} size={42} color="primaryA" />
      <Space size="8x" />
      <VText heading={2} type="h2" color="text900" bold>
        {title}
      </VText>
      <Space size="3x" />
      <VText type="h4" color="text900">
        {tagline}
      </VText>
      <Space size="3x" />
      <VText type="l1" color="text600">
        {description}
      </VText>
      <Space size="8x" />
      <View style={styles.start}>
        <Button title={translate('explore_now')} size="large" paddingHorizontal="10x" onPress={onExplore} />
      </View>
    </Col>
  );
  return <Row alignItems="center">{side === 'left' ? [pictureColumn, textColumn] : [textColumn, pictureColumn]}</Row>;
}

/**
 * Takes no notice of the side. The heading level stays 2 as in the wide layout, while the type is
 * smaller.
 */
const NarrowSection = ({ icon, title, tagline, description, picture, onExplore }: ProductSectionProps) => (
  <View>
    <Icon name={icon} size={42} color="primaryA" />
    <Space size="8x" />
    <VText heading={2} type="h5" color="text900" bold>
      {title}
    </VText>
    <Space size="3x" />
    <VText type="h6" color="text900">
      {tagline}
    </VText>
    <Space size="4x" />
    <VImage src={picture} />
    <Space size="4x" />
    <VText type="l3" color="text600">
      {description}
    </VText>
    <Space size="8x" />
    <View style={styles.start}>
      <Button title={translate('explore_now')} size="small" paddingHorizontal="3x" onPress={onExplore} />
    </View>
  </View>
);

/**
 * Children of a column stretch to its full width by default; this keeps the button as wide as its
 * title needs.
 */
const styles = StyleSheet.create({ start: { alignItems: 'flex-start' } });
