/*
 * Lets an owner set the daily hours of one offer: a button shows the saved hours and a dialog
 * edits them. The dialog works on a draft held in local state, and the store's copy changes only
 * through the update action sent on confirm. The answer comes back as flags on the offer itself,
 * which an effect reads to close the dialog after a success or leave it open after a refusal.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { beforeValue, translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { PlainText } from '@/ui/classic/PlainText';
import { Row } from '@/ui/classic/Row';
import { TimePicker } from '@/ui/classic/TimePicker';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VSwitch } from '@/ui/classic/VSwitch';
import { useCountryName } from '../cross-country/useCountryName';
import type { OfferSchedule, OwnOffer } from '../records';
import { updateOfferSchedule } from './actions';
import { SchedulerButton } from './SchedulerButton';

/**
 * The defaults stand in for undefined fields only. An offer that never had a schedule reads as
 * switched off, with 08:00 to 22:00 ready in the pickers.
 */
const scheduleOf = ({
  schedule_enabled = false,
  schedule_from = '08:00',
  schedule_to = '22:00',
}: OwnOffer): OfferSchedule => ({ schedule_enabled, schedule_from, schedule_to });

/** "08:30" as a moment of today, and back: the picker works with moments. */
function momentAt(time: string) {
  // "08:30" splits into 8 and 30; the zeros cover parts that are absent, so "08" gives 08:00.
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return new Date(new Date().setHours(hours, minutes, 0, 0));
}
/**
 * Uses local hours and minutes, as momentAt does, so a time survives the round trip. Padding turns
 * 8 and 5 into "08:05".
 */
const timeOf = (moment: Date) =>
  [moment.getHours(), moment.getMinutes()].map(part => String(part).padStart(2, '0')).join(':');

interface ScheduleProps {
  offer: OwnOffer;
  /** Without the button: the dialog is open until `onClose`. */
  isOnlyShowDialog?: boolean;
  onClose?(): void;
}

/** When an offer is on each day. */
export function Schedule({ offer, isOnlyShowDialog = false, onClose }: ScheduleProps) {
  const dispatch = useDispatch();
  // The prop counts on the first render only; from then on the dialog opens and closes through
  // this state.
  const [isOpened, setOpened] = useState(isOnlyShowDialog);
  const saved = scheduleOf(offer);
  // The draft. Later changes of the offer don't reach it, so what was chosen stays in place while
  // a save runs or fails.
  const [timer, setTimer] = useState(saved);
  const { schedule_enabled, schedule_from, schedule_to } = timer;
  const { id, offer_type: offerType, updatingSchedule, updateScheduleError } = offer;
  const country = useCountryName(offer.country_code);

  const close = () => {
    setOpened(false);
    onClose?.();
  };
  // Saved: the dialog has done its work. A refusal keeps it open, with what was chosen.
  const [isSaving, setSaving] = useState(false);
  // Confirming sets isSaving and dispatches in one handler, and the reducer raises
  // updatingSchedule at that dispatch, so the effect waits. Once the flag drops, isSaving is
  // cleared first, so one save is settled once, and the error decides whether to close.
  useEffect(() => {
    if (!isSaving || updatingSchedule) return;
    setSaving(false);
    if (!updateScheduleError) close();
  }, [isSaving, updatingSchedule, updateScheduleError]);

  // Builds the picker for either end of the day; the field name picks both the value shown and the
  // key of the draft that is replaced.
  const hours = (field: 'schedule_from' | 'schedule_to', label: string) => (
    <VerticalLayout itemSpacing="xs">
      <PlainText>{label}</PlainText>
      <TimePicker
        testID={field}
        value={momentAt(timer[field])}
        stepValue={5}
        stepUnit="minute"
        onChange={moment => setTimer({ ...timer, [field]: timeOf(moment) })}
      />
    </VerticalLayout>
  );
  return (
    <>
      <SchedulerButton
        isOnlyShowDialog={isOnlyShowDialog}
        scheduledStatus={
          saved.schedule_enabled ? `${saved.schedule_from} – ${saved.schedule_to}` : translate('schedule_none')
        }
        onClick={() => {
          // Drops what an earlier, cancelled visit left in the draft.
          setTimer(saved);
          setOpened(true);
        }}
      />
      <ConfirmDialog
        isOpened={isOpened}
        title={translate('timer')}
        modalSize="sm"
        confirmText={translate('schedule_save')}
        cancelText={translate('buttonCancel')}
        loading={updatingSchedule}
        onClose={close}
        onConfirm={() => {
          setSaving(true);
          dispatch(updateOfferSchedule({ id, offerType, timer }));
        }}
        body={
          <VerticalLayout itemSpacing="md">
            {updateScheduleError && <Alert variant="danger">{updateScheduleError}</Alert>}
            <Row alignItems="center" justifyContent="space-between" noGutter>
              <PlainText>{translate('schedule_switch')}</PlainText>
              <VSwitch
                testID="schedule-switch"
                accessibilityLabel={translate('schedule_switch')}
                value={schedule_enabled}
                onValueChange={on => setTimer({ ...timer, schedule_enabled: on })}
              />
            </Row>
            {schedule_enabled && (
              <>
                {hours('schedule_from', translate('schedule_from'))}
                {hours('schedule_to', translate('schedule_to'))}
                {/* Its buyers' clock counts, wherever the owner is. */}
                <PlainText color="base-light">{`${beforeValue(translate('schedule_time_zone'))}${country}`}</PlainText>
                {schedule_from === schedule_to && (
                  <PlainText color="base-light">{translate('schedule_whole_day')}</PlainText>
                )}
              </>
            )}
          </VerticalLayout>
        }
      />
    </>
  );
}
