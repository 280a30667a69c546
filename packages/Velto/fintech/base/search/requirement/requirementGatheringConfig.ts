export interface Language {
  id: number;
  displayName: string;
}

/** When somebody may be called, as the back end keeps it. */
export interface PreferredTime {
  startTime: string | null;
  endTime: string | null;
}

/** How somebody wants to be called. */
export interface RmPreferences {
  /** 1 is Monday. */
  preferredDays: readonly number[];
  preferredTimes: readonly PreferredTime[];
  /** 0 before there is a choice. */
  language: number;
  /** Called when nobody answers the first. */
  alternateNumber: string;
  /** Of the plan that it belongs to. */
  orderId: string;
  userId: string;
}

const NOTHING_SAID: RmPreferences = {
  preferredDays: [],
  preferredTimes: [],
  language: 0,
  alternateNumber: '',
  orderId: '',
  userId: '',
};

/** The tile that opens all languages. */
const OTHER_CTA_ID = -1;

const slot = (key: number, label: string, sublabel: string, startTime: string, endTime: string) => ({
  key,
  label,
  sublabel,
  value: { startTime, endTime },
});

export const requirementGatheringConfig = {
  initialState: NOTHING_SAID,
  stringConstants: {
    LEAVING_SOON: 'Leaving so soon?',
    SHARE_YOUR_REQUIREMENT: 'Share your requirement, so that we can find the right homes for you',
    DONT_EXIT: 'Don’t exit',
    EXIT: 'Exit',
    LOADING: 'Loading…',
    SOMETHING_WENT_WRONG: 'Something went wrong',
    PREFERRED_LANGUAGE: 'Preferred language',
    PREFERRED_TIME: 'Preferred time for a call',
    PREFERRED_DAYS: 'Preferred days',
    SELECTED_LANGUAGE: 'Select a language',
    OTHER_LANGUAGE: 'Other language',
    SHOW_ADVANCED_FILTERS: 'Show advanced filters',
    HIDE_ADVANCED_FILTERS: 'Hide advanced filters',
    SERVICE_NAME: 'serviceName',
    OTHER_CTA_ID,
  },
  constants: {
    lang: [
      { id: 1, displayName: 'English' },
      { id: 2, displayName: 'Hindi' },
      { id: 3, displayName: 'Marathi' },
      { id: 4, displayName: 'Kannada' },
      { id: 5, displayName: 'Tamil' },
      { id: OTHER_CTA_ID, displayName: 'Other' },
    ] satisfies Language[],
    day: ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'].map((label, index) => ({ key: index + 1, label })),
    time: [
      slot(1, 'Morning', '9 am - 12 pm', '09:00', '12:00'),
      slot(2, 'Afternoon', '12 pm - 4 pm', '12:00', '16:00'),
      slot(3, 'Evening', '4 pm - 7 pm', '16:00', '19:00'),
      slot(4, 'Late evening', '7 pm - 9 pm', '19:00', '21:00'),
    ],
  },
} as const;

const { lang, time } = requirementGatheringConfig.constants;

/** The tile to highlight; none before there is a choice. */
export const selectedLanguageFilter = (language?: number | null): number | undefined => {
  if (!language) return undefined;
  return lang.some(({ id }) => id === language) ? language : OTHER_CTA_ID;
};

/** The slot of a stored time. A time that is no slot is told as a range of its own. */
export const convertToNumber = (
  stored: PreferredTime | null | undefined,
  setCustomRange: (range: PreferredTime) => void,
): number | null => {
  const found = time.find(
    ({ value }) => value.startTime === stored?.startTime && value.endTime === stored.endTime,
  );
  if (!found && stored?.startTime) setCustomRange(stored);
  return found?.key ?? null;
};

export const convertToTime = (key: number): PreferredTime | undefined =>
  time.find((one) => one.key === key)?.value;
