import { isIos } from '../../platform/platform';
import { whenIdle } from '../../platform/whenIdle';

export type ContactFormParams = Readonly<Record<string, unknown>>;

/** A contact form that is mounted somewhere, shown or not. */
export interface ContactFormModal {
  readonly openModal: (params?: ContactFormParams) => void;
  readonly closeModal: (params?: ContactFormParams) => void;
  readonly getIsCRFModalVisible: () => boolean;
}

const MAIN = 'main';
/** iOS refuses to present a modal while another one is still leaving. */
const IOS_LEAVING_MS = 500;

export const createContactFormModals = () => {
  /** In order of registration: the last one answers. An entry may wait for its form. */
  const forms = new Map<string, ContactFormModal | null | undefined>();

  const getCrfRef = (): ContactFormModal | undefined => [...forms.values()].at(-1) ?? undefined;
  const openCrfModal = (params?: ContactFormParams): void => getCrfRef()?.openModal(params);
  const closeCrfModal = (params?: ContactFormParams): void => getCrfRef()?.closeModal(params);

  return {
    setCrfRef: (form: ContactFormModal | null | undefined, name = MAIN): void => {
      if (forms.has(name) && !form) return;
      forms.delete(name);
      forms.set(name, form);
    },
    popCrfRef: (name = MAIN): void => {
      forms.delete(name);
    },
    getCrfRef,
    openCrfModal,
    closeCrfModal,
    reOpenCrfModal: (params?: ContactFormParams): void => {
      closeCrfModal(params);
      const open = () => openCrfModal(params);
      if (isIos()) whenIdle(() => setTimeout(open, IOS_LEAVING_MS));
      else setTimeout(open, 0);
    },
    isCRFModalVisible: (): boolean => getCrfRef()?.getIsCRFModalVisible() ?? false,
  };
};

/** The contact forms of this runtime. Any screen reaches the one that was mounted last. */
export const {
  setCrfRef,
  popCrfRef,
  getCrfRef,
  openCrfModal,
  closeCrfModal,
  reOpenCrfModal,
  isCRFModalVisible,
} = createContactFormModals();
