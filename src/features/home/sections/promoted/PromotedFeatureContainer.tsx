import { memo } from 'react';
import { useLocationType } from '@/navigation';
import { PromotedFeatureView } from './PromotedFeatureView';

/** One page for both: its address says which products it presents. */
export const PromotedFeatureContainer = memo(() => <PromotedFeatureView locationType={useLocationType()} />);
