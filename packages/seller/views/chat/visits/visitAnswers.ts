/*
 * Turns untyped back end answers into the records that the store keeps. Each exported reader takes
 * a whole answer and unwraps its `data`. It throws when the answer is unusable, which inside an
 * rxjs `map` makes the request fail.
 */
import {
  fieldsOf,
  numberIn,
  recordsOf,
  textOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { AppointmentRecord, DatedSlots, HomeHours, MasterTimeSlots } from './visitActions';

const idOf = (value: unknown): string => (typeof value === 'number' ? String(value) : textOf(value));

const isRecord = (value: unknown): boolean =>
  isEmpty(value) || (typeof value === 'object' && !Array.isArray(value));

/** Nothing is an answer too, but what can’t be read isn’t to say that there is nothing. */
const dataIn = (answer: unknown): AnswerFields => {
  const { data, error } = fieldsOf(answer);
  if (error || !isRecord(answer) || !isRecord(data)) throw new Error('The answer can’t be read');
  return fieldsOf(data);
};

/** Null when it says of no visit. */
export const readAppointment = (answer: unknown): AppointmentRecord | null => {
  const visit = dataIn(answer);
  const id = idOf(visit.id);
  if (!id) return null;
  // An unreadable hour doesn't discard the visit: it becomes 0, an id that `readMasterSlots`
  // drops, so no hour is found for it.
  return {
    ...visit,
    id,
    status: textOf(visit.status),
    appointmentDate: textOf(visit.appointmentDate),
    timeSlotId: numberIn(visit.timeSlotId) ?? 0,
  };
};

export const readMasterSlots = (answer: unknown): MasterTimeSlots => {
  const slots = recordsOf(fieldsOf(answer).data).flatMap((slot) => {
    const id = numberIn(slot.id);
    const [startTimeLabel, endTimeLabel] = [textOf(slot.startTimeLabel), textOf(slot.endTimeLabel)];
    // A slot without an id or either label is left out.
    return id && startTimeLabel && endTimeLabel ? [{ ...slot, id, startTimeLabel, endTimeLabel }] : [];
  });
  // An empty table would look like one that was never fetched.
  if (!slots.length) throw new Error('The answer has no hours');
  return Object.fromEntries(slots.map((slot) => [slot.id, slot]));
};

/**
 * A day whose value is no array stays, with an empty list.
 */
const readSlots = (slots: unknown): DatedSlots =>
  Object.fromEntries(
    Object.entries(fieldsOf(slots)).map(([day, ids]) => [
      day,
      (Array.isArray(ids) ? (ids as unknown[]) : []).flatMap((id) => numberIn(id) ?? []),
    ]),
  );

export const readHours = (answer: unknown): HomeHours => {
  const { id, slots } = dataIn(answer);
  return { id: idOf(id), slots: readSlots(slots) };
};
