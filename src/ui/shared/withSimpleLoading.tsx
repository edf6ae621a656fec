import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { Loading } from '../classic/Loading';
import { Card } from '../kit/Card';
import { EmptyBox } from '../kit/EmptyBox';
import { LoadFailed } from './states/LoadFailed';

export interface SimpleLoadingProps {
  /** The data is on its way and nothing can be shown yet. A quiet refresh leaves it out, and the view stays. */
  loading?: boolean;
  /** The data is there. Whoever leaves this prop out has it as soon as nothing is `loading`. */
  loaded?: unknown;
  /** What went wrong, in words. */
  error?: ReactNode;
  /** What is looked for doesn't exist: trying again would not help. */
  notFound?: boolean;
  onReload?: () => unknown;
}

export interface StandIns<Props> {
  /** Holds the view's place while it loads; a spinner when absent. */
  skeleton?: ReactNode;
  /** What stands there as long as there is nothing to show; nothing of its own when there is something. */
  whenEmpty?(props: Props): ReactNode;
  /** The view brings the page's cards itself: what stands there instead of it gets one too. */
  isPage?: boolean;
}

/**
 * The states of everything that comes from a server: loading, failed with a way to try again, not found, empty, and the
 * view itself. For a part that is missing beside others that are there, a view shows `<LoadFailed isPart />`.
 *
 *     export const Offers = withSimpleLoading(OfferList, {
 *       skeleton: <Skeleton rows={6} />,
 *       whenEmpty: ({ offers }) => offers.length === 0 && <EmptyBox title={translate('offers_none')} />,
 *     });
 */
export const withSimpleLoading = <Props extends object>(
  Content: ComponentType<Props>,
  { skeleton = SPINNER, whenEmpty, isPage }: StandIns<Props> = {},
) =>
  function SimpleLoading(props: Props & SimpleLoadingProps) {
    const { loading, error, notFound, onReload } = props;
    if (loading) return skeleton;
    if (notFound || error) {
      const reason = notFound ? (
        <EmptyBox title={translate('ui_not_there')} />
      ) : (
        <LoadFailed message={error} onReload={onReload} />
      );
      return isPage ? <Card>{reason}</Card> : reason;
    }
    if ('loaded' in props && !props.loaded) return skeleton;
    return whenEmpty?.(props) || <Content {...props} />;
  };

const styles = StyleSheet.create({ spinner: { paddingVertical: 48 } });
const SPINNER = (
  <View style={styles.spinner}>
    <Loading />
  </View>
);
