import { StyleSheet, View } from 'react-native';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { STATUS } from '../constants';
import { useProjectTitle } from '../pieces/useProjectTitle';
import type { ArtuvoProjectRecord } from '../records';
import { useIsMarketplace } from '../trading/market/useIsMarketplace';
import { Price } from '../trading/presale/Price';
import { ProjectThumbnail } from './ProjectThumbnail';
import { SaleState } from './SaleState';

/** A project in the list, and the way to its page. */
export function ProjectItem({ project }: { project: ArtuvoProjectRecord }) {
  const { id, nft_name, status, price } = project;
  // Who sells them then names a price of their own.
  const isOver = status === STATUS.SOLD_OUT || status === STATUS.CLOSED;
  return (
    <RootLink
      to={{ type: 'root.artuvo.project', payload: { id } }}
      variant="none"
      block
      testID={`artuvo-project-${id}`}
    >
      <View style={styles.item}>
        <ProjectThumbnail
          id={id}
          nftName={nft_name}
          isActive={status !== STATUS.COMING_SOON}
          isMarketplace={useIsMarketplace(status)}
        />
        <VText type="h6" heading={3}>
          {useProjectTitle(project)}
        </VText>
        <View style={styles.facts}>
          {!isOver && <Price price={price} />}
          <SaleState project={project} />
        </View>
      </View>
    </RootLink>
  );
}

const styles = StyleSheet.create({
  item: { gap: 8 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
});
