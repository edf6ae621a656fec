import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { setTranslated } from '@/core/env';
import { selectPrevLocation, useStateGo } from '@/core/location';
import type { RouteAction } from '@/core/location/records';
import { isNativeApp } from '@/platform/target';
import { HeaderBackButton } from '@/ui/kit/HeaderBackButton';
import { VText } from '@/ui/kit/VText';

interface Props {
  title: string;
  /** The page from which this one is usually opened. */
  parent?: RouteAction;
}

/** What a page is called, and the way back from it. The phone's header says both already. */
export function PageHead({ title, parent }: Props) {
  const stateGo = useStateGo();
  // One step back finds a list at the page on which it was left.
  const isFromParent = useSelector(selectPrevLocation)?.type === parent?.type;
  useEffect(() => void setTranslated(title), [title]);
  if (isNativeApp) return null;
  return (
    <>
      {parent && <HeaderBackButton onPress={isFromParent ? undefined : () => stateGo(parent)} />}
      <VText heading={1} type="h3">
        {title}
      </VText>
    </>
  );
}
