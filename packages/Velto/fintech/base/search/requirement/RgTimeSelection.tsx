/*
 * Lets somebody choose times of day from fixed slots, and carries along a stored time that fits no
 * slot. Stored times are split once, on mounting, into slot keys for the option list and one
 * custom range; each report turns the keys back into times and puts the custom range at the end.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { rendertMandatoryTitle } from '@tavreno/common/domain/requirement/requirementTitles';
import { RgOptionList } from '@tavreno/common/domain/search/filters/RgOptionList';
import {
  convertToNumber,
  convertToTime,
  requirementGatheringConfig,
  type PreferredTime,
} from './requirementGatheringConfig';

interface RgTimeSelectionProps {
  /** Those that were stored, when it opens. */
  preferredTimes: readonly PreferredTime[];
  /** Told the times in the order in which they were chosen; also once at the start. */
  onChange: (times: readonly PreferredTime[]) => void;
  /** A time must be chosen, and isn't. */
  validate: boolean;
  isDark?: boolean;
}

interface Times {
  slots: readonly number[];
  custom: PreferredTime;
}

const readTimes = (stored: readonly PreferredTime[]): Times => {
  // A startTime of null means that there is no custom time; report tests for it.
  let custom: PreferredTime = { startTime: null, endTime: null };
  // For a time that is no slot, convertToNumber hands the range to the callback and its key is
  // null. There is room for one such range, so a later one replaces an earlier one.
  const slots = stored.map((one) =>
    convertToNumber(one, (range) => {
      custom = range;
    }),
  );
  // Compared with null and not by truthiness, so a key of 0 would be kept.
  return { slots: slots.filter((key) => key !== null), custom };
};

const { PREFERRED_TIME } = requirementGatheringConfig.stringConstants;

/** The times of day for a call. */
export const RgTimeSelection = ({
  preferredTimes,
  onChange,
  validate,
  isDark = false,
}: RgTimeSelectionProps) => {
  // The prop is read on mounting only; later values of it don't change the selection.
  const [{ slots, custom }, setTimes] = useState(() => readTimes(preferredTimes));
  const report = (chosen: readonly number[]): void => {
    const times = chosen.map(convertToTime).filter((time) => time !== undefined);
    // With 06:15 to 06:45 and the afternoon stored, the report is the afternoon first and then the
    // custom range.
    onChange(custom.startTime ? [...times, custom] : times);
  };
  const reportStored = useEffectEvent(() => report(slots));
  // Tells the parent the times as they are shown here, before any press.
  useEffect(() => reportStored(), []);
  return (
    <View>
      <View style={{ marginHorizontal: 16 }}>{rendertMandatoryTitle(PREFERRED_TIME, validate, isDark)}</View>
      <RgOptionList
        column={2}
        data={requirementGatheringConfig.constants.time}
        isDark={isDark}
        label={PREFERRED_TIME}
        onChange={(chosen) => {
          setTimes({ slots: chosen, custom });
          // Takes chosen directly, because slots still holds the old selection until the next
          // render.
          report(chosen);
        }}
        storeData={slots}
      />
    </View>
  );
};
