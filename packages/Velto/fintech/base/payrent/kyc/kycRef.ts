export interface KycSheet {
  openModal: () => void;
}

let sheet: KycSheet | null = null;

/** The mounted sheet, at hand for code outside the screens. */
export const setKycRef = (instance: KycSheet | null): void => {
  sheet = instance;
};
export const getKycRef = (): KycSheet | null => sheet;
