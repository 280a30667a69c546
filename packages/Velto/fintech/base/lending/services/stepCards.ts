import { createContext, use, useImperativeHandle, type RefCallback } from 'react';

/** What the form of a card offers the stack that holds it. */
export interface StepCardForm {
  onSavePress: () => void;
  isFormDataInValid: () => boolean;
  showErrorMessage: () => void;
  /** The stack does so when the card's step begins. */
  focusInput?: () => void;
}

export interface StepCardPlace {
  /** False for a card that was filled before, and is open once more. */
  isMainCard: boolean;
  /** Another card may lie over it. */
  isOpen: boolean;
  /** Not while the cards move: the press was meant for the card before. */
  shouldHandlePress: () => boolean;
  /** Gives the card all the room there is. */
  enlarge: () => void;
  form: RefCallback<StepCardForm>;
}

export const StepCardContext = createContext<StepCardPlace>({
  isMainCard: true,
  isOpen: true,
  shouldHandlePress: () => true,
  enlarge: () => {},
  form: () => {},
});

/** Joins a card's form to its stack. */
export const useStepCard = (form: StepCardForm): StepCardPlace => {
  const place = use(StepCardContext);
  useImperativeHandle(place.form, () => form);
  return place;
};
