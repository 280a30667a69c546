import { setPocModalRef } from '../../shared/modalRefs';
import { PocModalWrapper } from './PocModalWrapper';
import type { PocModalWrapperHandle } from './showPocModal';

const register = (wrapper: PocModalWrapperHandle | null) => {
  setPocModalRef(wrapper);
  return () => setPocModalRef();
};

/** The sheets that any page of paying rent can open. Mounted once, over the screens. */
export const PocModalHost = () => <PocModalWrapper ref={register} />;
