import { Lozenge } from '@/ui/classic/Lozenge';

/** Which round of a sale it is. */
export const SaleTag = ({ text }: { text: string }) => <Lozenge variant="primary">{text}</Lozenge>;
