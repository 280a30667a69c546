import { fieldsOf, numberIn, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { AppointmentRecord, DatedSlots, HomeHours, MasterTimeSlots } from './visitActions';

const idOf = (value: unknown): string => (typeof value === 'number' ? String(value) : textOf(value));

/** Null when it says of no visit. */
export const readAppointment = (answer: unknown): AppointmentRecord | null => {
  const visit = fieldsOf(fieldsOf(answer).data);
  const id = idOf(visit.id);
  if (!id) return null;
  return {
    ...visit,
    id,
    status: textOf(visit.status),
    appointmentDate: textOf(visit.appointmentDate),
    timeSlotId: numberIn(visit.timeSlotId) ?? 0,
  };
};

export const readMasterSlots = (answer: unknown): MasterTimeSlots =>
  Object.fromEntries(
    recordsOf(fieldsOf(answer).data).flatMap((slot) => {
      const id = numberIn(slot.id);
      const { startTimeLabel, endTimeLabel } = slot;
      return id === undefined
        ? []
        : [[id, { ...slot, id, startTimeLabel: textOf(startTimeLabel), endTimeLabel: textOf(endTimeLabel) }]];
    }),
  );

const readSlots = (slots: unknown): DatedSlots =>
  Object.fromEntries(
    Object.entries(fieldsOf(slots)).map(([day, ids]) => [
      day,
      (Array.isArray(ids) ? (ids as unknown[]) : []).flatMap((id) => numberIn(id) ?? []),
    ]),
  );

export const readHours = (answer: unknown): HomeHours => {
  const { id, slots } = fieldsOf(fieldsOf(answer).data);
  return { id: idOf(id), slots: readSlots(slots) };
};
