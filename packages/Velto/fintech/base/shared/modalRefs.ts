import type { ModalBoxHandle } from '@tavreno/common/ui/sheets/modalBoxFunctions';

/** The boxes that are mounted; the one on top is the one that opens. */
const modals: ModalBoxHandle[] = [];

export const setModalRef = (ref: ModalBoxHandle | null | undefined): void => {
  if (ref) modals.push(ref);
};
export const getModalRef = (): ModalBoxHandle | undefined => modals.at(-1);
export const popModalRef = (): void => void modals.pop();

interface Holder {
  current: unknown;
}

/** One mounted component, at hand for code outside the screens. Setting it to nothing clears it. */
const componentHolder = () => {
  const holder: Holder = { current: null };
  return [(ref?: unknown): void => void (holder.current = ref ?? null), () => holder.current] as const;
};

/** The same for those who ask for the holder itself; setting it to nothing leaves the last component in it. */
const lastingHolder = () => {
  const holder: Holder = { current: null };
  return [(ref?: unknown): void => void (holder.current = ref || holder.current), () => holder] as const;
};

export const [setBillPaymentModalRef, getBillPaymentModalRef] = lastingHolder();
export const [setSingleScreenRentPayform, getSingleScreenRentPayform] = lastingHolder();
export const [setPocModalRef, getPocModalRef] = componentHolder();
export const [setDocumentUploadModalRef, getDocumentUploadModalRef] = componentHolder();
export const [setCashfreeCardNumberRef, getCashfreeCardNumberRef] = componentHolder();
