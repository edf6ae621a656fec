import type { ReviewMeta, SourceStatistics } from './records';

const isComplete = (stats?: Partial<SourceStatistics>): stats is SourceStatistics =>
  stats?.avg_score !== undefined && stats.total_items !== undefined;

/** The sites that tell both how good we are and by how many that was said. */
export const pickWithRequiredStats = (meta?: ReviewMeta | null): Record<string, SourceStatistics> =>
  Object.fromEntries(
    Object.entries(meta ?? {}).flatMap(([source, stats]) => (isComplete(stats) ? [[source, stats]] : [])),
  );
