import { type ComponentType, useEffect } from 'react';
import { sendEventLog } from '@/core/analytics';

interface Tracking {
  trackingEventName?: string;
  trackingEventProperties?: { step_name?: string; sub_step_name?: string };
}

export interface Tracked {
  /** Notes what somebody did on the screen. */
  trackActionOnPage(action_name: string, extra?: Record<string, unknown>): void;
}

/** Counts how many people get to a screen, and what they do there. */
export const withTrackingConversion = <Props extends object>(Screen: ComponentType<Props & Tracked>) =>
  function WithTracking({ trackingEventName, trackingEventProperties, ...props }: Props & Tracking) {
    useEffect(() => {
      if (trackingEventName) sendEventLog(trackingEventName, trackingEventProperties);
    }, []);
    const trackActionOnPage: Tracked['trackActionOnPage'] = (action_name, extra) => {
      if (trackingEventName) sendEventLog(trackingEventName, { ...trackingEventProperties, ...extra, action_name });
    };
    return <Screen {...(props as unknown as Props)} trackActionOnPage={trackActionOnPage} />;
  };
