import { getPocModalRef } from '../../shared/modalRefs';
import { POC_MODAL_OPTIONS, type PocModalOptions } from './POC_DEFAULT_VALUES';

export interface PocModalWrapperHandle {
  openModal: (options: PocModalOptions) => void;
  closeModal: (whenGone?: () => void) => void;
  isModalBoxOpen: () => boolean;
}

const getWrapper = () => getPocModalRef() as PocModalWrapperHandle | null;

/** Opens the one sheet of paying rent. When it is open already, it shows the new content. */
export const showPocModal = (options: Partial<PocModalOptions>): void => {
  const names = Object.keys(POC_MODAL_OPTIONS) as (keyof PocModalOptions)[];
  const given = names.filter((name) => options[name] !== undefined).map((name) => [name, options[name]]);
  getWrapper()?.openModal({ ...POC_MODAL_OPTIONS, ...Object.fromEntries(given) });
};

/** What follows the sheet, such as a route or another sheet, begins in `whenGone`. */
export const hideModal = (whenGone?: () => void): void => {
  const wrapper = getWrapper();
  if (wrapper) wrapper.closeModal(whenGone);
  else whenGone?.();
};

export const isModalVisible = (): boolean => getWrapper()?.isModalBoxOpen() ?? false;
