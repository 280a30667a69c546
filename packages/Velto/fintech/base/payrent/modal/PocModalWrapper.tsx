import type { Ref } from 'react';
import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorBoundary } from '@tavreno/common/ui/screens/ErrorBoundary';
import { POC_MODAL_OPTIONS, type PocModalOptions } from './POC_DEFAULT_VALUES';
import { PocModal, type PocModalHandle } from './PocModal';
import type { PocModalWrapperHandle } from './showPocModal';

const Drawn = ({ by }: { by: PocModalOptions['renderedComponent'] }) => by();

/** Draws a render function as a component of its own, so that it may use hooks. What breaks takes no other sheet away. */
const Rendered = (drawn: Parameters<typeof Drawn>[0]) => (
  <ErrorBoundary name="Pay-rent sheet">
    <Drawn {...drawn} />
  </ErrorBoundary>
);

/** Holds what the one sheet of paying rent shows now. */
export const PocModalWrapper = ({ ref }: { ref?: Ref<PocModalWrapperHandle> }) => {
  const [{ key, options }, setSheet] = useState({ key: 0, options: POC_MODAL_OPTIONS });
  const modal = useRef<PocModalHandle>(null);
  // Whoever opened the sheet that closes now, also when the next one is drawn already.
  const onModalClose = useRef(POC_MODAL_OPTIONS.onModalClose);

  useImperativeHandle(
    ref,
    () => ({
      openModal: (next) => {
        modal.current?.openModal();
        onModalClose.current = next.onModalClose;
        setSheet((last) => ({ key: last.key + 1, options: next }));
      },
      closeModal: (whenGone) => {
        if (modal.current) modal.current.closeModal(whenGone);
        else whenGone?.();
      },
      isModalBoxOpen: () => modal.current?.isModalBoxOpen() ?? false,
    }),
    [],
  );

  const { renderedComponent, customHeader, extraView, onModalClose: _told, ...look } = options;
  return (
    <PocModal
      ref={modal}
      {...look}
      customHeader={<Rendered key={key} by={customHeader} />}
      extraView={<Rendered key={key} by={extraView} />}
      onModalClose={() => onModalClose.current()}
    >
      <View key={key} style={styles.content}>
        <Rendered by={renderedComponent} />
      </View>
    </PocModal>
  );
};

const styles = StyleSheet.create({ content: { width: '100%', flexShrink: 1 } });
