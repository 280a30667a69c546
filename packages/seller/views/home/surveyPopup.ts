export interface SurveyPopup {
  openPopup?: () => void;
}

let popup: SurveyPopup | undefined;

/** For the survey itself: it can be opened as long as it is mounted. */
export const setSurveyPopupRef = (mounted: SurveyPopup | null): void => {
  popup = mounted ?? undefined;
};

export const getSurveyPopupRef = (): SurveyPopup | undefined => popup;
