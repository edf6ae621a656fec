/*
 * Draws one product with its name, picture, description and a button. The three pieces are built
 * once and then arranged: wide screens get two columns with the picture on the chosen side, others
 * a single column with the picture between name and description. The press is handed back to the
 * caller, which decides where it leads.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { VImage } from '@/ui/classic/VImage';
import { Button } from '@/ui/kit/Button';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';

interface ProductSectionProps {
  icon: string;
  title: string;
  tagline: string;
  description: string;
  picture: string;
  /** On large screens; on others it stands among the words. */
  side: 'left' | 'right';
  onExplore(): void;
}

/**
 * Both tables have the same keys, so the pieces below read their sizes from whichever fits. The
 * values stay literal types, as "as const" keeps them from widening to string.
 */
const WIDE = { title: 'h2', tagline: 'h4', description: 'l1', button: 'large', padding: '10x' } as const;
const NARROW = { title: 'h5', tagline: 'h6', description: 'l3', button: 'small', padding: '3x' } as const;

/** One product: what it is for, and the way to it. */
export function ProductSection(product: ProductSectionProps) {
  const isWide = useLgScreen();
  const look = isWide ? WIDE : NARROW;
  const picture = (
    <View style={styles.picture}>
      <VImage src={product.picture} height="100%" />
    </View>
  );
  const name = (
    <>
      <Icon name={product.icon} size={42} color="primaryA" />
      <Space size="8x" />
      <VText heading={2} type={look.title} color="text900" bold>
        {product.title}
      </VText>
      <Space size="3x" />
      <VText type={look.tagline} color="text900">
        {product.tagline}
      </VText>
    </>
  );
  const description = (
    <>
      <VText type={look.description} color="text600">
        {product.description}
      </VText>
      <Space size="8x" />
      <View style={styles.start}>
        <Button
          title={translate('explore_now')}
          size={look.button}
          paddingHorizontal={look.padding}
          onPress={product.onExplore}
        />
      </View>
    </>
  );
  // The side is not looked at here, as there is only one column.
  if (!isWide)
    return (
      <View>
        {name}
        <Space size="4x" />
        {picture}
        <Space size="4x" />
        {description}
      </View>
    );
  // Written in the order for a picture on the left. The keys are needed because the columns are
  // passed as an array.
  const columns = [
    <Col key="picture" md={6}>
      {picture}
    </Col>,
    <Col key="words" md={6}>
      {name}
      <Space size="3x" />
      {description}
    </Col>,
  ];
  // Reversing changes the array itself, which does no harm as it is made anew at each render.
  return <Row alignItems="center">{product.side === 'left' ? columns : columns.reverse()}</Row>;
}

/**
 * The height follows from the width: a picture 600 wide gets 400. The image fills that with its
 * 100%, so the words below do not jump when it arrives.
 */
const styles = StyleSheet.create({
  // Its place is kept until it is there.
  picture: { aspectRatio: 3 / 2 },
  start: { alignItems: 'flex-start' },
});
