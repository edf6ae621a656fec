/** What a distributor's month consists of. */
export { CommissionPercentage } from './CommissionPercentage';
export { DistributorLevel } from './DistributorLevel';
export { LabelValueRow } from './LabelValueRow';
export { PoolCommission } from './PoolCommission';
export { QualifiedForCommission } from './QualifiedForCommission';
export { ReferralCountInMonth } from './ReferralCountInMonth';
export { ReferrerField } from './ReferrerField';
